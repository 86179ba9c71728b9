import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { shown, type Id } from '../../../../api/answers';
import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { AnimatedInputAccSetting } from '../../../../components/inputs/AnimatedInputAccSetting';
import { IconInputDropdown } from '../../../../components/inputs/IconInputDropdown';
import { TransactionPassword } from '../../../../components/inputs/TransactionPassword';
import { Regular, Size } from '../../../../components/letters';
import { useForm } from '../../../../forms/useForm';
import { SheetScreen } from '../../../../components/SheetScreen';
import { PartnerHeading } from '../../../../flows/clients/PartnerHeading';
import { openPaymentPage } from '../../../../flows/payment/openPaymentPage';
import { Total } from '../../../../flows/payment/Total';
import { pesos } from '../../../../money';
import { useOnCovered } from '../../../../navigation/useOnCovered';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { amountRules, required } from '../../../../validators';
import { toPay, useActions } from '../../requests';

/** Announces a payment to the network, and opens the page on which the member makes it. */
export default function Dragonpay() {
  const actions = useActions();
  const email = useStore(({ login }) => shown(login.session.EMAIL));
  const { values, field, passes } = useForm({ amount: '', fundtype: '', transpass: '' });
  const { amount, fundtype, transpass } = values;
  /** what was submitted before its number was there */
  const [waiting, setWaiting] = useState<typeof values>();

  const numbering = useRequest(actions.GetTrackingNumber, {
    onReply: ({ data }) => waiting && announce(data.TN, waiting),
  });
  const announcing = useRequest(actions.FundRequestDP, {
    onReply: ({ payment }) => openPaymentPage(...toPay(payment)),
  });
  useOnOpen(() => numbering.ask());
  // Whoever was led away submits again: no payment is announced by itself.
  useOnCovered(() => {
    setWaiting(undefined);
    announcing.cancel();
  });

  function onSubmit() {
    const isRight = passes({
      amount: amountRules(amount),
      fundtype: required(fundtype),
      transpass: required(transpass),
    });
    if (!isRight) return;
    if (numbering.reply) return announce(numbering.reply.data.TN, values);
    setWaiting(values);
    numbering.ask();
  }

  function announce(txnid: Id, submitted: typeof values) {
    setWaiting(undefined);
    const payment = { txnid, amount: Number(submitted.amount).toFixed(2), email };
    announcing.ask(payment, submitted.transpass);
  }

  const isBusy = announcing.isBusy || (numbering.isBusy && waiting !== undefined);

  return (
    <SheetScreen
      isLocked={isBusy}
      foot={
        <>
          <Total total={`${pesos(amount)} + fee`} />
          <Button label="Submit" isLoad={isBusy} color={Colors.white} onPress={onSubmit} />
        </>
      }
    >
      <PartnerHeading title="Dragonpay" logo="dragonpay" />
      <View style={styles.note}>
        <Text style={styles.noteTitle}>Note: </Text>
        <Text style={styles.noteText}>
          Service fee (min.P60.00 - max.P70.00 based on transactions) will be added automatically upon
          successful processing.
        </Text>
      </View>
      <AnimatedInputAccSetting {...field('amount')} label="Amount" icon="amount" keyboardType="decimal-pad" />
      <IconInputDropdown
        {...field('fundtype')}
        label="Fund Type"
        placeholder="Please Select Fund Type"
        icon="amount"
        options={['E-Cash Fund']}
      />
      <TransactionPassword {...field('transpass')} icon="lock" />
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  note: { marginVertical: 12, padding: 14, borderRadius: 12, backgroundColor: Colors.colorPrimary2 },
  noteTitle: { fontFamily: 'Poppins-BoldItalic', fontSize: Size.text, color: Colors.colorPrimary },
  noteText: { ...Regular.note, lineHeight: 18, color: Colors.error },
});
