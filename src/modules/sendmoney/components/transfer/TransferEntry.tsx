import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { AvailableBalance } from '../../../../flows/payment/AvailableBalance';
import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { transactionOTP as TransactionOTP } from '../../../../flows/payment/transactionOTP';
import { AnimatedInput } from '../../../../components/inputs/AnimatedInput';
import { useForm } from '../../../../components/inputs/useForm';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useQuotedSummary } from '../../../../flows/payment/useQuotedSummary';
import { isFilled } from '../../../../store/reducers';
import { useStore } from '../../../../store/store';
import { useSession } from '../../../../store/useSession';
import { heldPassword } from '../../../../flows/payment/heldPassword';
import { useActions } from '../../requests';
import { RecentRecipients } from './RecentRecipients';
import type { Transfer } from './Transfer';

interface TransferEntryProps<Field extends string, Quote extends object, Sent extends object> {
  transfer: Transfer<Field, Quote, Sent>;
}

/** Takes a transfer's details, and leads through the code gate to its confirmation. */
export function TransferEntry<Field extends string, Quote extends object, Sent extends object>({
  transfer,
}: TransferEntryProps<Field, Quote, Sent>) {
  const { recents } = transfer;
  const actions = useActions();
  const member = useSession();
  const slots = useStore(({ sendmoney }) => sendmoney);
  const { values, field, passes, empty } = useForm(transfer.initial);

  const way = useQuotedSummary({
    quote: () => transfer.quote(actions, values, member),
    check: transfer.alwaysNeedsCode ? undefined : actions.TransactionValidation,
    send: actions.SendOTP,
    resend: actions.ResendOTP,
    validate: actions.ValidateOTP,
    open: transfer.openConfirmation,
  });

  function onNext() {
    if (passes(...transfer.rules(values))) way.ask();
  }

  // The form lies beneath the flow's other screens, and is the last to go.
  useEffect(() => heldPassword.forget, []);

  const sent = transfer.sent(slots);
  const startAfresh = useEffectEvent(empty);
  useEffect(() => {
    if (isFilled(sent.data)) startAfresh();
  }, [sent.data]);

  return (
    <>
      <SheetScreen
        foot={
          <Button label="Next" isLoad={way.isBusy || sent.isLoad} color={Colors.white} onPress={onNext} />
        }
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
          {transfer.fields.map(({ name, ...look }) => (
            <AnimatedInput key={name} {...look} {...field(name)} />
          ))}
        </View>
      </SheetScreen>
      <TransactionOTP {...way.dialog} />
    </>
  );
}

const styles = StyleSheet.create({ fields: { marginTop: 6 } });
