import { StyleSheet, View } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { AnimatedInput } from '../../../../components/inputs/AnimatedInput';
import { TransactionPassword } from '../../../../components/inputs/TransactionPassword';
import { SheetScreen } from '../../../../components/SheetScreen';
import { AvailableBalance } from '../../../../flows/payment/AvailableBalance';
import { Total } from '../../../../flows/payment/Total';
import { transactionOTP as TransactionOTP } from '../../../../flows/payment/transactionOTP';
import { useOtpGate } from '../../../../flows/payment/useOtpGate';
import { useForm } from '../../../../forms/useForm';
import { moneyText } from '../../../../money';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { amountRules, required, validators } from '../../../../validators';
import { useActions } from '../../requests';
import { amountField } from '../../transfers/amountField';
import type { Fund } from './Fund';

/** Sends from a foreign wallet; without a summary, so the code gate comes last. */
export function FundForm({ fund }: { fund: Fund }) {
  const actions = useActions();
  const signer = useSession();
  const { values, field, passes } = useForm({ regcode: '', amount: '', transpass: '' });
  const gate = useOtpGate(actions);
  const sending = useRequest(fund.send(actions), {
    about: `${fund.name ?? fund.currency} Fund, ${values.regcode}`,
  });
  const isBusy = gate.isBusy || sending.isBusy;

  function onNext() {
    const { regcode, amount, transpass } = values;
    const rules = {
      regcode: required(regcode),
      amount: amountRules(amount),
      transpass: required(transpass),
    };
    if (!passes(rules)) return;
    const send = () => sending.ask({ d_regcode: regcode, amount }, signer, transpass);
    if (fund.needsCode) gate.enter(send);
    else send();
  }

  return (
    <>
      <SheetScreen
        isLocked={isBusy}
        foot={
          <>
            <Total total={`${fund.currency} ${moneyText(values.amount)}`} />
            <Button label="Next" isLoad={isBusy} color={Colors.white} onPress={onNext} />
          </>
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
          <AnimatedInput {...amountField} {...field('amount')} />
          <TransactionPassword {...field('transpass')} />
        </View>
      </SheetScreen>
      <TransactionOTP {...gate.dialog} />
    </>
  );
}

const styles = StyleSheet.create({ fields: { marginTop: 6 } });
