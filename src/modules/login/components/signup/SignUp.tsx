import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, type ComponentProps } from 'react';
import { Platform, type Text } from 'react-native';

import { FormPage } from '../../../../flows/registration/FormPage';
import { HeaderBar } from '../../../../flows/registration/HeaderBar';
import { NetworkDetails } from '../../../../flows/registration/NetworkDetails';
import { code, passwords, question } from '../../../../flows/registration/parts';
import { registration } from '../../../../flows/registration/registration';
import { Success } from '../../../../flows/registration/Success';
import { WizardScreen } from '../../../../flows/registration/WizardScreen';
import { useDraft } from '../../../../forms/Draft';
import { useEntered } from '../../../../forms/entered';
import { useHeading } from '../../../../navigation/headings';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useParams } from '../../../../navigation/useParams';
import { useScreenBack } from '../../../../navigation/useScreenBack';
import { useSteps } from '../../../../components/useSteps';
import { useDraftEnd } from '../../../../store/draft';
import { isFilled } from '../../../../store/reducers';
import { useStore } from '../../../../store/useStore';
import { to as toFreeAccount } from '../../../register/routes';
import { useActions } from '../../requests';
import type { LoginRoutes, SignUpStep } from '../../routes';
import { visitor } from '../../visitor';
import { Login } from '../loginv2/Login';
import { MainPage } from './MainPage';
import { MobileSignup } from './MobileSignup';
import { Registration } from './Registration';
import { ReviewDetails } from './ReviewDetails';

/** Where every visitor starts: the welcome page, and from there the sign-in or the steps of the sign-up. */
export default function SignUp() {
  const { step = 'welcome', username = '' } = useParams<LoginRoutes['Login']>();
  const navigation = useNavigation<NavigationProp<LoginRoutes, 'Login'>>();
  const open = (next: SignUpStep, created?: string) =>
    navigation.setParams({ step: next, username: created });
  const signIn = () => open('signIn');

  const { VerifyRegCode, VerifyNetwork, resetError, logout } = useActions();
  const entered = useDraft(registration);
  const visit = useDraft(visitor);
  useDraftEnd(entered, visit);
  // The country belongs to the number on every step.
  useEntered(visit);

  const isSigningIn = useStore(
    ({ login }) => !login.isLoggedIn && (login.isLoggingIn || isFilled(login.session)),
  );
  const hasLeftSignIn = isSigningIn && step !== 'signIn';
  useEffect(() => {
    // It goes no further, even if its answer is still to come.
    if (hasLeftSignIn) logout();
  }, [hasLeftSignIn, logout]);

  const hasLeftSignUp = step === 'welcome' || step === 'signIn';
  useEffect(() => {
    // The next visitor at this phone is somebody else, maybe.
    if (hasLeftSignUp) entered.emptySecrets();
  }, [hasLeftSignUp, entered]);

  const hasFreeAccount = useStore(({ register }) => isFilled(register.isRegSuccess));
  const endSignUp = useEffectEvent(() => {
    // Whoever is here again, before the answer was, may have begun another.
    if (navigation.isFocused()) return;
    entered.empty();
    open('welcome');
  });
  useEffect(() => {
    // The number that was proved is that member's now: Back must not open another account with it.
    if (hasFreeAccount) endSignUp();
  }, [hasFreeAccount]);

  function openFreeAccount() {
    // It takes Philippine numbers only.
    const mobileNumber = visit.values.country.cca2 === 'PH' ? entered.values.mobileno : '';
    NavigationService.navigate(...toFreeAccount('Register', { mobileNumber }));
  }

  const {
    page,
    place,
    count,
    onBack = NavigationService.startOver,
  } = useSteps(
    {
      welcome: {
        // Back never closes the app from here.
        back: () => {},
        show: () => <WelcomePage onStart={() => open('number')} onSignIn={signIn} />,
      },
      signIn: { show: ({ onNext }) => <Login onCreateAccount={onNext} /> },
      number: {
        back() {
          // While its code is awaited, the number can be corrected.
          if (visit.values.codeId !== '') visit.set({ codeId: '' });
          else open('welcome');
        },
        show: (way) => <MobileSignup {...way} onSignIn={signIn} />,
      },
      code: {
        show: (way) => (
          <FormPage
            {...code}
            {...way}
            check={VerifyRegCode}
            onCancel={openFreeAccount}
            cancelLabel="I have no registration code"
          />
        ),
      },
      person: { show: (way) => <Registration {...way} /> },
      passwords: { show: (way) => <FormPage {...passwords} {...way} /> },
      network: { show: (way) => <NetworkDetails {...way} check={VerifyNetwork} /> },
      question: { show: (way) => <FormPage {...question} {...way} /> },
      review: {
        show: () => (
          <ReviewDetails onCreated={(created) => open('success', created)} onUnclear={() => open('code')} />
        ),
      },
      success: {
        back: 'signIn',
        show: () => (
          <Success
            logo="solvano"
            username={username}
            action="Proceed to account sign in"
            onContinue={() => {
              resetError();
              signIn();
            }}
          />
        ),
      },
    },
    [step, open],
  );
  const isWayOut = Platform.OS === 'web' && step === 'welcome';
  useScreenBack(onBack, !isWayOut);
  useOnOpen(() => {
    // The PIN and the passwords were never written down: who comes back to a later step types them again.
    if (afterCode.includes(step)) open('code');
  });

  return (
    <WizardScreen>
      {place > 0 && <HeaderBar step={place - 1} count={count - 2} onBack={onBack} />}
      {page}
    </WizardScreen>
  );
}

const afterCode: readonly SignUpStep[] = ['person', 'passwords', 'network', 'question', 'review'];

/** A browser draws the plain page before there is any navigation. */
function WelcomePage(props: ComponentProps<typeof MainPage>) {
  return <MainPage {...props} heading={useHeading<Text>('Welcome')} />;
}
