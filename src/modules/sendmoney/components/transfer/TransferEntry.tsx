import { StyleSheet, View } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { answerAll } from '../../../../components/inputs/answerAll';
import { FormFields } from '../../../../components/inputs/FormFields';
import { SheetScreen } from '../../../../components/SheetScreen';
import { AvailableBalance } from '../../../../flows/payment/AvailableBalance';
import { transactionOTP as TransactionOTP } from '../../../../flows/payment/transactionOTP';
import { useQuotedSummary } from '../../../../flows/payment/useQuotedSummary';
import { useForm } from '../../../../forms/useForm';
import { useDraftEnd } from '../../../../store/draft';
import { useSession } from '../../../../store/useSession';
import { useStore } from '../../../../store/useStore';
import { useActions } from '../../requests';
import { RecentRecipients } from './RecentRecipients';
import type { Texts, TransferScreen } from './Transfer';

/** Takes a transfer's details, and leads through the code gate to its confirmation. */
export function TransferEntry<Values extends Texts, Quote extends object, Sent extends object>({
  transfer,
  entered,
}: TransferScreen<Values, Quote, Sent>) {
  const { recents, fields } = transfer;
  const actions = useActions();
  const slots = useStore(({ sendmoney }) => sendmoney);
  const { regcode } = useSession();
  const { values, field, set, passes } = useForm(entered);
  useDraftEnd(entered);

  const way = useQuotedSummary({
    ...actions,
    TransactionValidation: transfer.alwaysNeedsCode ? undefined : actions.TransactionValidation,
    quote: () => transfer.quote(actions, values),
    open: transfer.openConfirmation,
  });

  function onNext() {
    const rules = { ...answerAll(fields, values), ...transfer.rules?.(values) };
    if (passes(rules, transfer.tellsFirst ? 'first' : 'all')) way.ask();
  }

  return (
    <>
      <SheetScreen
        isLocked={way.isBusy}
        foot={<Button label="Next" isLoad={way.isBusy} color={Colors.white} onPress={onNext} />}
      >
        {transfer.notice}
        {recents && (
          <RecentRecipients
            title={recents.title}
            recipients={recents.list(slots).filter(({ sender }) => sender === regcode)}
            onSelect={set}
          />
        )}
        <AvailableBalance />
        <View style={styles.fields}>
          <FormFields isPlain fields={fields} field={field} />
        </View>
      </SheetScreen>
      <TransactionOTP {...way.dialog} />
    </>
  );
}

const styles = StyleSheet.create({ fields: { marginTop: 6 } });
