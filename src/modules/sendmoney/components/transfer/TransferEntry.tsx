import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AvailableBalance } from '../../../../flows/payment/AvailableBalance';
import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { transactionOTP as TransactionOTP } from '../../../../flows/payment/transactionOTP';
import { AnimatedInput } from '../../../../components/inputs/AnimatedInput';
import { useForm } from '../../../../components/inputs/useForm';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useOtpGate } from '../../../../flows/payment/useOtpGate';
import { NavigationService } from '../../../../navigation/NavigationService';
import { idle, isFilled } from '../../../../store/reducers';
import { useStore } from '../../../../store/store';
import { useFailure } from '../../../../store/useFailure';
import { useReply } from '../../../../store/useReply';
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
  const { recents, quote: quoting } = transfer;
  const actions = useActions();
  const member = useSession();
  const slots = useStore(({ sendmoney }) => sendmoney);
  const { values, field, passes, empty } = useForm(transfer.initial);
  const [quote, setQuote] = useState<Quote>();

  const gate = useOtpGate({
    actions,
    slots,
    deviceCheck: slots.TransactionValidationResponse,
    resetCheck: actions.resetTransVal,
    onPass: () => {
      actions.resetError();
      NavigationService.navigate(transfer.confirmation, { quote });
    },
  });

  function enterGate(newQuote: Quote) {
    setQuote(newQuote);
    if (transfer.alwaysNeedsCode) gate.sendCode();
    else actions.TransactionValidation({ regcode: member.regcode });
  }

  const quoteRequest = typeof quoting === 'function' ? idle : quoting.slot(slots);
  useReply(quoteRequest, enterGate);
  useFailure(quoteRequest.error, actions.resetBeforeSummary);

  function onNext() {
    if (!passes(...transfer.rules(values))) return;
    if (typeof quoting === 'function') enterGate(quoting(values));
    else quoting.ask(actions, values, member);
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
          <Button
            label="Next"
            isLoad={quoteRequest.isLoad || gate.isBusy || sent.isLoad}
            color={Colors.white}
            onPress={onNext}
          />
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
      <TransactionOTP {...gate.dialog} />
    </>
  );
}

const styles = StyleSheet.create({ fields: { marginTop: 6 } });
