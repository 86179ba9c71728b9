import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { Heading } from '../../../components/Heading';
import { ImgResource } from '../../../components/ImgResource';
import { FormFields } from '../../../components/inputs/FormFields';
import { Bold } from '../../../components/letters';
import { StepHeader } from '../../../components/StepHeader';
import { blankAccount, type FreeAccount } from '../../../flows/registration/freeAccount';
import { WizardScreen } from '../../../flows/registration/WizardScreen';
import type { Field } from '../../../forms/Form';
import { useForm } from '../../../forms/useForm';
import { NavigationService } from '../../../navigation/NavigationService';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useParams } from '../../../navigation/useParams';
import { useScreenBack } from '../../../navigation/useScreenBack';
import { useSteps } from '../../../components/useSteps';
import { Inert } from '../../../platform/Inert';
import { KeyboardAwareScrollView } from '../../../platform/keyboard';
import { useRequest } from '../../../store/useRequest';
import { required, validators } from '../../../validators';
import { to as toLogin } from '../../login/routes';
import { useActions } from '../requests';
import { navigate, type SignupRoutes } from '../routes';
import { signInFields } from './fields';
import { Footer } from './Footer';
import { StepOne } from './StepOne';

/** Registers a free account, for which nobody needs a registration code. */
export default function Register() {
  const { register, resetRegister } = useActions();
  const [step, go] = useState<'person' | 'account'>('person');
  const { mobileNumber: proved = '' } = useParams<SignupRoutes['Register']>();
  const { values, field, passes, clear, set } = useForm({ ...blankAccount, mobileNumber: proved });
  const input = <Name extends keyof FreeAccount>(name: Name): Field<FreeAccount[Name]> => ({
    ...field(name),
    onChangeText(text) {
      field(name).onChangeText(text);
      clear();
    },
  });

  useOnOpen(resetRegister);
  const registering = useRequest(register, {
    onReply({ username, member }) {
      // Back leads to another account's first step.
      go('person');
      set({ mobileNumber: '' });
      if (member) {
        const { REGCODE, EMAIL, MOBILE } = member;
        navigate('EmailVerification', { username, member: { REGCODE, EMAIL, MOBILE } });
      } else NavigationService.navigate(...toLogin('Login', { step: 'success', username }));
    },
    // The first step's password has to be typed again.
    onUnclear: () => go('person'),
  });

  function onNext() {
    const { firstName, lastName, emailAddress, transPass } = values;
    const rules = {
      firstName: required(firstName, 'First name is required.'),
      lastName: required(lastName, 'Last name is required.'),
      emailAddress: [
        required(emailAddress, 'Email address is required.'),
        !validators.emailAddress(emailAddress) && 'Email address is invalid.',
      ],
      transPass: required(transPass, 'Transaction password is required.'),
    };
    if (passes(rules, 'first')) go('account');
  }

  function onRegister() {
    const { mobileNumber, username, password, confirmPassword } = values;
    const rules = {
      mobileNumber: required(mobileNumber, 'Mobile number is required.'),
      username: required(username, 'Username is required.'),
      password: required(password, 'Password is required.'),
      confirmPassword: confirmPassword !== password && 'Passwords does not match.',
    };
    if (passes(rules, 'first')) registering.ask({ ...values, mobileNumber: `0${mobileNumber}` });
  }

  const {
    page,
    row,
    place,
    count,
    onBack = NavigationService.goBack,
  } = useSteps(
    {
      person: { label: 'Next', submit: onNext, show: () => <StepOne field={input} /> },
      account: {
        label: 'Register',
        submit: onRegister,
        show: () => <FormFields fields={signInFields} field={input} />,
      },
    },
    [step, go],
  );
  useScreenBack(onBack);

  return (
    <WizardScreen>
      <KeyboardAwareScrollView
        bottomOffset={24}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <StepHeader active={place} count={count} onBack={null} />
        <Heading style={styles.title}>Set up your account</Heading>
        <Text style={styles.note}>{'Join the fastest and cheapest\ntransaction ever for everyone.'}</Text>
        <View>
          <Inert isOn={registering.isBusy}>{page}</Inert>
        </View>
        <Footer
          // Another button for each step: a second tap on "Next" must not register.
          key={step}
          label={row.label}
          isBusy={registering.isBusy}
          onNext={row.submit}
          onBack={onBack}
        />
        <Image source={ImgResource.get('bg_login')} style={styles.picture} resizeMode="cover" />
      </KeyboardAwareScrollView>
    </WizardScreen>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 20 },
  title: { marginTop: 4, ...Bold.welcome, lineHeight: 40, color: Colors.black },
  note: {
    marginTop: 4,
    marginBottom: 12,
    fontFamily: 'Poppins',
    fontSize: 15,
    lineHeight: 23,
    color: Colors.text13,
  },
  picture: { width: 'auto', aspectRatio: 2.6, marginTop: 'auto', marginHorizontal: -20 },
});
