import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { InputDropdown } from '../../../../components/inputs/InputDropdown';
import { InputField } from '../../../../components/inputs/InputField';
import { Regular, Size } from '../../../../components/letters';
import { diallingCode, withoutDiallingCode } from '../../../../components/Options/choices';
import { countries } from '../../../../countries';
import { registration } from '../../../../flows/registration/registration';
import { StepPage } from '../../../../flows/registration/StepPage';
import { useForm } from '../../../../forms/useForm';
import { textScale } from '../../../../platform/textScale';
import { useRequest } from '../../../../store/useRequest';
import { required } from '../../../../validators';
import { useActions } from '../../requests';
import { visitor } from '../../visitor';

/** Asks for the mobile number, and has a code sent to it. */
export function NumberEntry({ onSignIn }: { onSignIn: () => void }) {
  const { values, field, set, passes } = useForm(registration);
  const visit = useForm(visitor);
  const { value: country, ...choice } = visit.field('country');
  const { mobileSendOTP } = useActions();
  const sending = useRequest(mobileSendOTP, {
    onReply({ data }) {
      set({ m_code: '' });
      visit.set({ codeId: data.id });
    },
  });
  const { mobileno } = values;
  const prefix = diallingCode(country);
  const { error, ...number } = field('mobileno');

  function onContinue() {
    if (passes({ mobileno: required(mobileno) })) sending.ask({ mobileNumber: prefix + mobileno });
  }

  return (
    <StepPage
      title={['Mobile\n', 'Validation']}
      label="PROCEED"
      isBusy={sending.isBusy}
      onNext={onContinue}
      onCancel={onSignIn}
      cancelLabel="I have an account, sign in"
    >
      <Text style={styles.text}>Enter your mobile number</Text>
      <View style={styles.row}>
        <InputDropdown
          {...choice}
          placeholder="Country"
          value={prefix.slice(1)}
          country={country.cca2}
          options={countries}
          hasFlag
          hasSearch
          iconColor={Colors.transparent}
          numberOfLines={1}
          style={styles.country}
          borderStyle={styles.box}
        />
        <InputField
          {...number}
          error2={error}
          placeholder="Mobile number"
          keyboardType="numeric"
          filter={withoutDiallingCode(country)}
          style={styles.number}
          borderStyle={styles.box}
          inputStyle={styles.input}
        />
      </View>
      <Text style={styles.note}>
        To issue you a One-Time-Password (OTP), we must first gather network information about your cell
        number by proceeding.
      </Text>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 32, ...Regular.text, color: Colors.text11 },
  // In large letters, each has a line of its own.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  country: { width: '34%', minWidth: 108 * textScale, marginTop: 10 },
  number: { flexGrow: 1, flexShrink: 1, flexBasis: 150 * textScale, marginTop: 10 },
  box: { minHeight: 56 },
  input: { fontSize: Size.title },
  note: { marginTop: 20, ...Regular.note, lineHeight: 19, textAlign: 'center', color: Colors.text13 },
});
