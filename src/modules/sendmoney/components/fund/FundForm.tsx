import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { AnimatedInput } from '../../../../components/inputs/AnimatedInput';
import { TransactionPassword } from '../../../../components/inputs/TransactionPassword';
import { useForm } from '../../../../components/inputs/useForm';
import { SheetScreen } from '../../../../components/SheetScreen';
import { AvailableBalance } from '../../../../flows/payment/AvailableBalance';
import { transactionOTP as TransactionOTP } from '../../../../flows/payment/transactionOTP';
import { useOtpGate } from '../../../../flows/payment/useOtpGate';
import { isOutcomeUnknown } from '../../../../store/request';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { required, validators } from '../../../../validators';
import { useActions } from '../../requests';
import type { Fund } from './Fund';

/** Sends from a foreign wallet; without a summary, so the code gate comes last. */
export function FundForm({ fund }: { fund: Fund }) {
  const actions = useActions();
  const signer = useSession();
  const { values, field, passes, empty } = useForm({ regcode: '', amount: '', transpass: '' });
  const checked = useRef<typeof values>(undefined);

  const sending = useRequest(fund.send(actions));
  const send = ({ regcode, amount, transpass }: typeof values) =>
    sending.ask({ d_regcode: regcode, amount }, signer, transpass);
  const gate = useOtpGate({
    check: actions.TransactionValidation,
    send: actions.SendOTP,
    resend: actions.ResendOTP,
    validate: actions.ValidateOTP,
    onPass: () => checked.current && send(checked.current),
  });

  function onNext() {
    const rules = {
      regcode: required(values.regcode),
      amount: required(values.amount),
      transpass: required(values.transpass),
    };
    if (!passes(rules)) return;
    checked.current = values;
    if (fund.needsCode) gate.enter();
    else send(values);
  }

  // Nobody shall send again by one tap what was sent, or may have been.
  const isOver = Boolean(sending.reply) || (sending.error !== undefined && isOutcomeUnknown(sending.error));
  const startAfresh = useEffectEvent(() => {
    empty();
    checked.current = undefined;
  });
  useEffect(() => {
    if (isOver) startAfresh();
  }, [isOver]);

  return (
    <>
      <SheetScreen
        foot={
          <Button label="Next" isLoad={gate.isBusy || sending.isBusy} color={Colors.white} onPress={onNext} />
        }
      >
        <AvailableBalance wallet={fund.wallet} />
        <View style={styles.fields}>
          <AnimatedInput
            {...field('regcode')}
            label="RegCode"
            icon="hashtag"
            maxLength={8}
            filter={validators.numberWithLetters}
          />
          <AnimatedInput
            {...field('amount')}
            label="Amount"
            icon="amount"
            keyboardType="decimal-pad"
            filter={validators.amount}
          />
          <TransactionPassword {...field('transpass')} />
        </View>
      </SheetScreen>
      <TransactionOTP {...gate.dialog} />
    </>
  );
}

const styles = StyleSheet.create({ fields: { marginTop: 6 } });
