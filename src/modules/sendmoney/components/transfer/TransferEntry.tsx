import { StyleSheet, View } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { AnimatedInput } from '../../../../components/inputs/AnimatedInput';
import { SheetScreen } from '../../../../components/SheetScreen';
import { AvailableBalance } from '../../../../flows/payment/AvailableBalance';
import { transactionOTP as TransactionOTP } from '../../../../flows/payment/transactionOTP';
import { useQuotedSummary } from '../../../../flows/payment/useQuotedSummary';
import { useForm } from '../../../../forms/useForm';
import { useDraftEnd } from '../../../../store/draft';
import { useIsRunning } from '../../../../store/running';
import { useStore } from '../../../../store/store';
import { useSession } from '../../../../store/useSession';
import { required } from '../../../../validators';
import { useActions } from '../../requests';
import { byField } from './byField';
import { RecentRecipients } from './RecentRecipients';
import type { TransferScreen } from './Transfer';

/** Takes a transfer's details, and leads through the code gate to its confirmation. */
export function TransferEntry<Field extends string, Quote extends object, Sent extends object>({
  transfer,
  entered,
}: TransferScreen<Field, Quote, Sent>) {
  const { recents } = transfer;
  const actions = useActions();
  const member = useSession();
  const slots = useStore(({ sendmoney }) => sendmoney);
  const { values, field, passes } = useForm(entered);
  useDraftEnd(entered);

  const way = useQuotedSummary({
    ...actions,
    TransactionValidation: transfer.alwaysNeedsCode ? undefined : actions.TransactionValidation,
    quote: () => transfer.quote(actions, values, member),
    open: transfer.openConfirmation,
  });

  const isSending = useIsRunning(transfer.send(actions));

  function onNext() {
    const rules = byField(transfer.fields, ({ name, rules = usual }) => rules(values[name]));
    if (passes(rules, transfer.tellsFirst ? 'first' : 'all')) way.ask();
  }

  return (
    <>
      <SheetScreen
        isLocked={way.isBusy}
        foot={<Button label="Next" isLoad={way.isBusy || isSending} color={Colors.white} onPress={onNext} />}
      >
        {transfer.notice}
        {recents && (
          <RecentRecipients
            title={recents.title}
            names={recents.names(slots)}
            onSelect={field(recents.fills).onChangeText}
          />
        )}
        <AvailableBalance />
        <View style={styles.fields}>
          {transfer.fields.map(({ name, rules: _, ...look }) => (
            <AnimatedInput key={name} {...look} {...field(name)} />
          ))}
        </View>
      </SheetScreen>
      <TransactionOTP {...way.dialog} />
    </>
  );
}

const usual = (text: string) => [required(text)];

const styles = StyleSheet.create({ fields: { marginTop: 6 } });
