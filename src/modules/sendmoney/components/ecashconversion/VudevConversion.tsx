import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { CancelConfirmation } from '../../../../components/dialogs/CancelConfirmation';
import { DialogText } from '../../../../components/dialogs/DialogText';
import { ImgResource } from '../../../../components/ImgResource';
import { AnimatedInputAccSetting } from '../../../../components/inputs/AnimatedInputAccSetting';
import { FloatingDropdown } from '../../../../components/inputs/FloatingDropdown';
import { TransactionPassword } from '../../../../components/inputs/TransactionPassword';
import { SectionHeading } from '../../../../components/SectionHeading';
import { ServiceNotice } from '../../../../components/ServiceNotice';
import { SheetScreen } from '../../../../components/SheetScreen';
import { currencies, currencyCodes } from '../../../../currencies';
import { AvailableBalance } from '../../../../flows/payment/AvailableBalance';
import { Total } from '../../../../flows/payment/Total';
import { useForm } from '../../../../forms/useForm';
import { pesos } from '../../../../money';
import { useOnCovered } from '../../../../navigation/useOnCovered';
import { useParams } from '../../../../navigation/useParams';
import { useWayOn } from '../../../../navigation/useWayOn';
import { useRequest } from '../../../../store/useRequest';
import { amountRules, required } from '../../../../validators';
import { useActions } from '../../requests';
import type { SendMoneyRoutes } from '../../routes';
import { amountField } from '../../transfers/amountField';
import { VerifyRates } from './VerifyRates';

/** E-cash into a foreign wallet: the rate is verified first, then exactly that is converted. */
export default function VudevConversion() {
  const { converted } = useParams<SendMoneyRoutes['VudevConversion']>();
  const actions = useActions();
  const { values, field, passes } = useForm({ currency: '', amount: '', transpass: '' });
  const { leave } = useWayOn('TabNavigator');
  const [isAsking, setIsAsking] = useState(false);
  const verifying = useRequest(actions.VudevConversionVerifyRates);
  const converting = useRequest(actions.VudevConversionSubmit, {
    // The next one begins with the balances as they are.
    onDone: verifying.cancel,
    onUnclear: onVerify,
  });
  // What a late receipt tells of has changed them, too.
  useOnCovered(verifying.cancel);
  const quote = verifying.reply;

  function onVerify() {
    const { amount, currency } = values;
    if (passes({ currency: required(currency), amount: amountRules(amount) })) {
      verifying.ask({ amount, currency });
    }
  }

  function onYes() {
    setIsAsking(false);
    if (!quote || !passes({ transpass: required(values.transpass) })) return;
    converting.ask(quote.order, values.transpass);
  }

  /** A quote stands for what it was asked for, and for nothing else. */
  const changes = (name: 'currency' | 'amount') => ({
    ...field(name),
    onChangeText(text: string) {
      verifying.cancel();
      field(name).onChangeText(text);
    },
  });

  function close() {
    actions.fetchfund();
    leave();
  }

  return (
    <>
      <SheetScreen
        foot={
          quote && (
            <>
              <Total total={pesos(quote.order.amount)} />
              <Button
                label="Submit"
                isLoad={converting.isBusy}
                color={Colors.white}
                onPress={() => setIsAsking(true)}
              />
            </>
          )
        }
      >
        <ServiceNotice title="FREE OF CHARGE" picture={ImgResource.get('convert')}>
          <>
            Using your availability e-Cash Balance you can convert this to the type of currency using the form
            below.
          </>
          <>1. Select the currency you want to exchange</>
          <>2. Enter the amount you wish to transfer</>
          <>3. Click the Verify Rate button to verify your balance</>
          <>4. Enter your transaction password</>
          <>5. Click the submit button.</>
          <>
            <Text style={styles.note}>Note:</Text> Please Double check Amount, Load Wallet is non-convertible
            to Vudev.
          </>
        </ServiceNotice>
        <AvailableBalance />
        <SectionHeading title="EXCHANGE DETAILS" />
        <FloatingDropdown
          {...changes('currency')}
          label="Currency"
          icon="amount"
          placeholder="Please select Currency"
          options={currencyCodes.filter((code) => currencies[code].isGiven)}
          disabled={converting.isBusy}
        />
        <View style={styles.row}>
          <AnimatedInputAccSetting
            {...amountField}
            {...changes('amount')}
            disabled={converting.isBusy}
            style={styles.amount}
          />
          <Button
            label="Verify Rate"
            isPale
            isLoad={verifying.isBusy || converting.isBusy}
            style={styles.verify}
            onPress={onVerify}
          />
        </View>
        {quote && (
          <VerifyRates quote={quote}>
            <TransactionPassword {...field('transpass')} />
          </VerifyRates>
        )}
      </SheetScreen>
      <CancelConfirmation
        visible={isAsking}
        message="Are you sure you want to proceed?"
        onClose={onYes}
        onReturn={() => setIsAsking(false)}
      />
      <CancelConfirmation visible={converted !== undefined} onClose={close}>
        <DialogText>
          {converted?.message ?? 'Sucessfully converted!!'}
          {'\n\n'}Transaction No. {converted?.trackingno}
        </DialogText>
      </CancelConfirmation>
    </>
  );
}

const styles = StyleSheet.create({
  note: { color: Colors.error },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  amount: { flex: 1 },
  verify: { marginTop: 8, paddingHorizontal: 14 },
});
