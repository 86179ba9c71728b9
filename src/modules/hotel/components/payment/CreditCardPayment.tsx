import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { DialogButton } from '../../../../components/dialogs/DialogButton';
import { DialogButtons } from '../../../../components/dialogs/DialogButtons';
import { DialogCard } from '../../../../components/dialogs/DialogCard';
import { DialogText } from '../../../../components/dialogs/DialogText';
import { AnimatedInputAccSetting } from '../../../../components/inputs/AnimatedInputAccSetting';
import { FormFields, type FieldTable } from '../../../../components/inputs/FormFields';
import { LiveText } from '../../../../components/LiveText';
import { Loading } from '../../../../components/Loading';
import { SectionHeading } from '../../../../components/SectionHeading';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { Subject } from '../../../../flows/payment/Subject';
import { Total } from '../../../../flows/payment/Total';
import { Form } from '../../../../forms/Form';
import { useSight, type Focusable } from '../../../../forms/sight';
import { useForm } from '../../../../forms/useForm';
import { pesos } from '../../../../money';
import { SettledTaps } from '../../../../navigation/SettledTaps';
import { useWayOn } from '../../../../navigation/useWayOn';
import { textScale } from '../../../../platform/textScale';
import type { Payable } from '../../records';
import { stayName } from '../../stay';
import { useCardPayment } from './useCardPayment';

export function CreditCardPayment({ booking }: { booking: Payable }) {
  const [card] = useState(() => new Form(blank, { isPrivate: true }));
  const { field } = useForm(card);
  const payment = useCardPayment(booking, card);
  const { leave } = useWayOn('TabsWithDrawer');

  return (
    <>
      <SheetScreen
        isLocked={payment.isPaying}
        heading="Credit Card Information"
        foot={
          <SettledTaps>
            <Total total={pesos(booking.price)} />
            <StepButtons
              label="Pay Now"
              isBusy={payment.isPaying}
              onNext={payment.payNow}
              onCancel={leave}
              cancelLabel="Pay Later"
            />
          </SettledTaps>
        }
      >
        {payment.text && <LastState text={payment.text} />}
        <Subject>{stayName(booking)}</Subject>
        <AnimatedInputAccSetting {...field('cardholder_name')} label="Card Holder Name" icon="user" />
        <View style={styles.row}>
          <FormFields fields={numbers} field={field} />
        </View>
        <SectionHeading title="Expiry Date" />
        <View style={styles.row}>
          <FormFields fields={expiry} field={field} />
        </View>
      </SheetScreen>
      <Loading isLoading={payment.isChecking} />
      <DialogCard
        visible={payment.isConfirmed}
        title="Information"
        onBack={leave}
        foot={
          <DialogButtons>
            <DialogButton label="Confirm" onPress={leave} />
          </DialogButtons>
        }
      >
        <DialogText>
          Successfully Confirmed Booking!{'\n'}
          {payment.confirmation}
        </DialogText>
      </DialogCard>
    </>
  );
}

/** Whoever comes back from the bank's page finds the form as far down as they left it. */
function LastState({ text }: { text: string }) {
  const sight = useRef<Focusable>(null);
  const box = useSight(sight);
  useEffect(() => sight.current?.focus(), [text]);
  return (
    <View ref={box}>
      <LiveText role="status" style={styles.status}>
        {text}
      </LiveText>
    </View>
  );
}

const blank = { cardholder_name: '', card_number: '', cvv: '', expiry_month: '', expiry_year: '' };

/** Where two fields would cut what is typed, one stands below the other. */
const share = (flexGrow: number, width: number) => ({
  flexGrow,
  flexShrink: 1,
  flexBasis: width * textScale,
});
const digits = { keyboardType: 'numeric' } as const;

const numbers: Partial<FieldTable<typeof blank>> = {
  card_number: { ...digits, label: 'Card Number', icon: 'hashtag', maxLength: 16, style: share(9, 160) },
  cvv: { ...digits, label: 'CVV', icon: 'hashtag', maxLength: 4, style: share(5, 89) },
};

const expiry: Partial<FieldTable<typeof blank>> = {
  expiry_month: { ...digits, label: 'MM', icon: 'date', maxLength: 2, style: share(1, 120) },
  expiry_year: { ...digits, label: 'YYYY', icon: 'date', maxLength: 4, style: share(1, 120) },
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  status: { marginBottom: 12, fontFamily: 'Poppins', fontSize: 13, color: Colors.error },
});
