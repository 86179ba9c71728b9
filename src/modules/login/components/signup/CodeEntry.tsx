import { StyleSheet, Text } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { codeField } from '../../../../components/inputs/codeField';
import { InputField } from '../../../../components/inputs/InputField';
import { Regular } from '../../../../components/letters';
import { diallingCode } from '../../../../components/Options/choices';
import type { useCountdown } from '../../../../components/useCountdown';
import { registration } from '../../../../flows/registration/registration';
import { StepPage } from '../../../../flows/registration/StepPage';
import { useForm } from '../../../../forms/useForm';
import { useRequest } from '../../../../store/useRequest';
import { required, validators } from '../../../../validators';
import { useActions } from '../../requests';
import { visitor } from '../../visitor';

interface CodeEntryProps {
  /** to the next time that another code may be asked for */
  countdown: ReturnType<typeof useCountdown>;
  onNext: () => void;
}

/** Asks for the code that was sent to the visitor's number. */
export function CodeEntry({ countdown: { seconds, start }, onNext }: CodeEntryProps) {
  const { values, field, passes } = useForm(registration);
  const { values: visit, set } = useForm(visitor);
  const { country, codeId: id } = visit;
  const { newRegMobileReSendOTP, mobileValidateOTP } = useActions();
  const resending = useRequest(newRegMobileReSendOTP, { onFailure: () => {} });
  const validating = useRequest(mobileValidateOTP, {
    onReply: () => {
      onNext();
      set({ codeId: '' });
    },
  });
  const { mobileno, m_code: inputCode } = values;
  const mobileNumber = diallingCode(country) + mobileno;
  const { error, ...code } = field('m_code');

  function onResend() {
    start();
    resending.ask({ id, mobileNumber });
  }

  return (
    <StepPage
      title={['Mobile\n', 'Validation']}
      label="Verify"
      isBusy={validating.isBusy}
      onNext={() =>
        passes({ m_code: required(inputCode) }) && validating.ask({ id, mobileNumber, inputCode })
      }
    >
      <Text style={styles.text}>
        Please enter the<Text style={styles.highlight}> OTP Code </Text>that we sent to the mobile number{' '}
        {mobileNumber}
      </Text>
      <InputField
        {...code}
        error2={error}
        label="Enter authentication code"
        keyboardType="numeric"
        {...codeField}
        maxLength={6}
        filter={validators.numberOnly}
        borderStyle={styles.box}
        inputStyle={styles.input}
      />
      <Button
        label={seconds > 0 ? `Resend code (${seconds})` : 'Resend code'}
        disabled={seconds > 0}
        style={styles.resend}
        labelStyle={styles.resendLabel}
        onPress={onResend}
      />
      <Text style={styles.help}>
        Need help? Contact our <Text style={styles.support}>Customer support</Text>
      </Text>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 16, ...Regular.text, lineHeight: 22, color: Colors.text9 },
  highlight: { fontFamily: 'Poppins-Medium', color: Colors.colorPrimary },
  box: { minHeight: 56 },
  input: { fontSize: 22, letterSpacing: 6, textAlign: 'center' },
  resend: { height: 48, marginTop: 8, backgroundColor: Colors.transparent },
  resendLabel: { fontSize: 14, color: Colors.colorPrimary },
  help: { marginTop: 'auto', fontFamily: 'Poppins', fontSize: 13, textAlign: 'center', color: Colors.text9 },
  support: { color: Colors.colorPrimary },
});
