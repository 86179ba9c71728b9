import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { DetailRow } from '../../../../components/DetailRow';
import { AnimatedInput } from '../../../../components/inputs/AnimatedInput';
import { memberCodeField } from '../../../../components/inputs/codeField';
import { FloatingDropdown } from '../../../../components/inputs/FloatingDropdown';
import { useDraft } from '../../../../forms/Draft';
import { useForm } from '../../../../forms/useForm';
import { Loading } from '../../../../components/Loading';
import { SheetScreen } from '../../../../components/SheetScreen';
import { currencies, currencyCodes } from '../../../../currencies';
import { AvailableBalance } from '../../../../flows/payment/AvailableBalance';
import { useQuote } from '../../../../flows/payment/useQuote';
import { inPesos, moneyText } from '../../../../money';
import { useDraftEnd } from '../../../../store/draft';
import { useRequest } from '../../../../store/useRequest';
import { amountRules, required } from '../../../../validators';
import { useActions } from '../../requests';
import { navigate } from '../../routes';
import { amountField } from '../../transfers/amountField';
import { FeeReminder } from './FeeReminder';
import { forexOrder } from './forexOrder';

/** Takes what a client brings in a foreign currency, and quotes what it costs to send it to a dealer. */
export default function ForexVudev() {
  const actions = useActions();
  const { values, field, passes } = useForm(forexOrder);
  useDraftEnd(useDraft(forexOrder));
  const { regcode, sourceType, currency, amount } = values;
  const [isReminded, setIsReminded] = useState(false);

  const rates = useRequest(actions.ForexVudevCheckBalance, {
    onReply: (found) => {
      field('currency').onChangeText(found);
      setIsReminded(true);
    },
  });
  const fees = useQuote(actions.ForexVudevCheckRates, (quote) =>
    navigate('ForexVudevTransaction', { quote }),
  );
  // The rate may have moved since the currency was chosen.
  const price = useQuote(actions.ForexVudevCheckBalance, (found) => {
    field('currency').onChangeText(found);
    const { currency: code, rate } = found;
    fees.ask({ clientregcode: regcode, sourcetype: sourceType, currency: code, amount, rate });
  });
  const isQuoting = price.isBusy || fees.isBusy;

  function onProceed() {
    const isRight = passes({
      regcode: required(regcode, ' This field is required.'),
      sourceType: required(sourceType),
      currency: required(currency),
      amount: amountRules(amount),
    });
    if (isRight && currency) price.ask(currency.currency, amount);
  }

  return (
    <>
      <SheetScreen
        heading="Recent Accounts"
        isLocked={isQuoting || rates.isBusy}
        foot={<Button label="Proceed" isLoad={isQuoting} color={Colors.white} onPress={onProceed} />}
      >
        <AvailableBalance />
        <AnimatedInput {...memberCodeField} {...field('regcode')} label="Dealer's Regcode" icon="hashtag" />
        <FloatingDropdown
          {...field('sourceType')}
          label="Source Type"
          icon="amount"
          options={['Cash', 'Deposit']}
        />
        <FloatingDropdown
          label="Source Currency"
          icon="amount"
          options={currencyCodes.filter((code) => currencies[code].isTaken)}
          disabled={!sourceType}
          value={currency?.currency}
          error={field('currency').error}
          onChangeText={(code) => rates.ask(code, amount)}
        />
        <AnimatedInput {...amountField} {...field('amount')} label="Transfer Amount" />
        <View style={styles.worth}>
          <DetailRow label="Exchange Rate:" value={moneyText(currency?.rate)} />
          <DetailRow label="Converted Amount: " value={moneyText(inPesos(amount, currency?.rate))} />
        </View>
      </SheetScreen>
      <Loading isLoading={rates.isBusy} />
      {currency && <FeeReminder visible={isReminded} of={currency} onClose={() => setIsReminded(false)} />}
    </>
  );
}

const styles = StyleSheet.create({ worth: { marginTop: 20 } });
