import { StyleSheet, View } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { answerAll } from '../../../../components/inputs/answerAll';
import { memberCodeField } from '../../../../components/inputs/codeField';
import { FormFields, type FieldTable } from '../../../../components/inputs/FormFields';
import { SheetScreen } from '../../../../components/SheetScreen';
import { currencies } from '../../../../currencies';
import { AvailableBalance } from '../../../../flows/payment/AvailableBalance';
import { Total } from '../../../../flows/payment/Total';
import { transactionOTP as TransactionOTP } from '../../../../flows/payment/transactionOTP';
import { useOtpGate } from '../../../../flows/payment/useOtpGate';
import { useForm } from '../../../../forms/useForm';
import { moneyText } from '../../../../money';
import { useRequest } from '../../../../store/useRequest';
import { amountRules } from '../../../../validators';
import { useActions } from '../../requests';
import { amountField } from '../../transfers/amountField';
import type { Fund } from './Fund';

/** Sends from a foreign wallet; without a summary, so the code gate comes last. */
export function FundForm({ fund }: { fund: Fund }) {
  const actions = useActions();
  const { values, field, passes } = useForm(blank);
  const gate = useOtpGate(actions);
  const sending = useRequest(actions[`${fund.form}Request`]);
  const isBusy = gate.isBusy || sending.isBusy;

  function onNext() {
    const { regcode, amount, transpass } = values;
    if (!passes({ ...answerAll(fields, values), amount: amountRules(amount) })) return;
    const send = () => sending.ask({ d_regcode: regcode, amount }, transpass);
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
        <AvailableBalance wallet={currencies[fund.currency].place} />
        <View style={styles.fields}>
          <FormFields isPlain fields={fields} field={field} />
        </View>
      </SheetScreen>
      <TransactionOTP {...gate.dialog} />
    </>
  );
}

const blank = { regcode: '', amount: '', transpass: '' };

const fields: FieldTable<typeof blank> = {
  regcode: { ...memberCodeField, label: 'RegCode', icon: 'hashtag', maxLength: 8 },
  amount: amountField,
  transpass: { label: 'Transaction Password', kind: 'password', icon: 'translock' },
};

const styles = StyleSheet.create({ fields: { marginTop: 6 } });
