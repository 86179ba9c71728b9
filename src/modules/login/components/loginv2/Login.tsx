import { Platform, StyleSheet, Text } from 'react-native';

import { TranslateYAnimated } from '../../../../components/animation/TranslateYAnimated';
import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { Heading } from '../../../../components/Heading';
import { InputField } from '../../../../components/inputs/InputField';
import { EnterContext } from '../../../../components/inputs/TextEntry';
import { Bold, Medium, Size } from '../../../../components/letters';
import { Picture } from '../../../../components/Picture';
import { transactionOTP as TransactionOTP } from '../../../../flows/payment/transactionOTP';
import { useOtpGate } from '../../../../flows/payment/useOtpGate';
import { useForm } from '../../../../forms/useForm';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { autofill } from '../../../../platform/autofill';
import { KeyboardAwareScrollView } from '../../../../platform/keyboard';
import { askForPermissions } from '../../../../platform/permissions';
import { Pressable } from '../../../../platform/Pressable';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { required } from '../../../../validators';
import { useActions } from '../../requests';
import { navigate } from '../../routes';
import { ActivationScreen } from './ActivationScreen';

/** Signs a member in: password, then a trusted device or a one-time code. */
export function Login({ onCreateAccount }: { onCreateAccount: () => void }) {
  const actions = useActions();
  const member = useSession();
  const isLoggedIn = useStore(({ login }) => login.isLoggedIn);
  const { values, field, passes } = useForm({ username: '', password: '' });

  const gate = useOtpGate({ ...actions, TransactionValidation: actions.LoginValidation });
  const signIn = useRequest(actions.login, {
    onReply: () => gate.enter(() => actions.setVerifiedLogin(member)),
  });

  // Home takes a moment to open. Another sign-in would end the one that it opens for.
  const isBusy = signIn.isBusy || gate.isBusy || isLoggedIn;

  useOnOpen(() => {
    askForPermissions().catch(() => {});
  });

  function onSubmit() {
    const message = 'This field is required';
    const rules = {
      username: required(values.username, message),
      password: required(values.password, message),
    };
    if (passes(rules)) signIn.ask(values.username, values.password);
  }

  return (
    <>
      <TranslateYAnimated y={20} duration={400}>
        <KeyboardAwareScrollView
          bottomOffset={24}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.page}
        >
          <Picture name="slvno" style={styles.logo} />
          <Heading name="Login to your account" style={styles.title}>
            {'Login to your\n'}
            <Text style={styles.account}>account</Text>
          </Heading>
          <InputField
            {...field('username')}
            label="Enter your username"
            placeholder="Username"
            autoCapitalize="none"
            autoComplete={autofill.username}
            keyboardType={plainKeyboard}
            borderStyle={styles.box}
            inputStyle={styles.input}
          />
          <EnterContext value={isBusy ? undefined : onSubmit}>
            <InputField
              {...field('password')}
              label="Enter your password"
              placeholder="••••••"
              autoCapitalize="none"
              autoComplete={autofill.password}
              hasPassword
              passwordIconColor={Colors.text13}
              borderStyle={styles.box}
              inputStyle={styles.input}
            />
          </EnterContext>
          <Pressable role="link" style={styles.forgot} onPress={() => navigate('ForgotPassword')}>
            <Text style={styles.forgotLabel}>I forgot my password</Text>
          </Pressable>
          <Button label="Sign In" isLoad={isBusy} color={Colors.white} onPress={onSubmit} />
          <Button
            label="Create an account"
            style={styles.create}
            labelStyle={styles.createLabel}
            onPress={onCreateAccount}
          />
        </KeyboardAwareScrollView>
      </TranslateYAnimated>
      <ActivationScreen username={values.username} password={values.password} />
      <TransactionOTP {...gate.dialog} purpose="to proceed login." />
    </>
  );
}

/** One that puts no blank behind a word. Browsers would drop those that some older user names end with. */
const plainKeyboard = Platform.OS === 'web' ? undefined : 'email-address';

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 20, paddingTop: 10 },
  logo: { width: 76, height: 76 },
  title: { marginTop: 24, ...Bold.welcome, lineHeight: 38, color: Colors.text11 },
  account: { color: Colors.colorPrimary },
  box: { minHeight: 56 },
  input: { fontSize: Size.title },
  forgot: { minHeight: 44, marginVertical: 8, alignSelf: 'flex-end', justifyContent: 'center' },
  forgotLabel: { ...Medium.text, color: Colors.colorPrimary },
  create: { marginTop: 'auto', backgroundColor: Colors.transparent },
  createLabel: { color: Colors.colorPrimary },
});
