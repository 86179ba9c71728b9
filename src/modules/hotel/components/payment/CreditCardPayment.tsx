import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { AnimatedInputAccSetting } from '../../../../components/inputs/AnimatedInputAccSetting';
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
import { required } from '../../../../validators';
import type { Payable } from '../../records';
import { stayName } from '../../stay';
import { SuccesModal } from './SuccesModal';
import { useCardPayment } from './useCardPayment';

export function CreditCardPayment({ booking }: { booking: Payable }) {
  const [card] = useState(() => new Form(blank, { isPrivate: true }));
  const { values, field, passes } = useForm(card);
  const payment = useCardPayment({
    booking,
    readCard: () => {
      const rules = Object.entries(values).map(([name, value]) => [name, required(value)]);
      return passes(Object.fromEntries(rules)) ? values : undefined;
    },
  });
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
        {payment.lastState && <LastState text={states[payment.lastState]} />}
        <Subject>{stayName(booking)}</Subject>
        <AnimatedInputAccSetting {...field('cardholder_name')} label="Card Holder Name" icon="user" />
        <View style={styles.row}>
          <AnimatedInputAccSetting
            {...field('card_number')}
            keyboardType="numeric"
            label="Card Number"
            icon="hashtag"
            maxLength={16}
            style={styles.wide}
          />
          <AnimatedInputAccSetting
            {...field('cvv')}
            keyboardType="numeric"
            label="CVV"
            icon="hashtag"
            maxLength={4}
            style={styles.narrow}
          />
        </View>
        <SectionHeading title="Expiry Date" />
        <View style={styles.row}>
          <AnimatedInputAccSetting
            {...field('expiry_month')}
            keyboardType="numeric"
            label="MM"
            icon="date"
            maxLength={2}
            style={styles.half}
          />
          <AnimatedInputAccSetting
            {...field('expiry_year')}
            keyboardType="numeric"
            label="YYYY"
            icon="date"
            maxLength={4}
            style={styles.half}
          />
        </View>
      </SheetScreen>
      <Loading isLoading={payment.isChecking} />
      <SuccesModal
        visible={payment.confirmation !== undefined}
        message={payment.confirmation?.message}
        onClose={leave}
      />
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

const states = {
  paid: 'Your card was charged, but your stay is not confirmed yet. “Pay Now” tries again, and charges nothing more.',
  waiting: 'Your last payment is not authorised yet. “Pay Now” opens its page again.',
  unknown: 'We could not find out yet whether your last payment went through.',
  refused: 'Your last payment was refused, or has expired. You can pay again.',
};

const styles = StyleSheet.create({
  // Where two fields would cut what is typed, one stands below the other.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  wide: { flexGrow: 9, flexShrink: 1, flexBasis: 160 * textScale },
  narrow: { flexGrow: 5, flexShrink: 1, flexBasis: 89 * textScale },
  half: { flexGrow: 1, flexShrink: 1, flexBasis: 120 * textScale },
  status: { marginBottom: 12, fontFamily: 'Poppins', fontSize: 13, color: Colors.error },
});
