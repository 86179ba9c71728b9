import { useEffect, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { CancelButton } from '../../../../components/CancelButton';
import { AdditionalInfo } from '../../../../flows/registration/AdditionalInfo';
import { HEADER_HEIGHT, HeaderBar } from '../../../../flows/registration/HeaderBar';
import { NetworkDetails } from '../../../../flows/registration/NetworkDetails';
import { PINSetup } from '../../../../flows/registration/PINSetup';
import { RegActivation } from '../../../../flows/registration/RegActivation';
import { registration } from '../../../../flows/registration/registration';
import { Success } from '../../../../flows/registration/Success';
import { useStep } from '../../../../flows/registration/useStep';
import { WizardScreen } from '../../../../flows/registration/WizardScreen';
import { useIsSending } from '../../../../forms/sending';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useScreenBack } from '../../../../navigation/useScreenBack';
import { useDraftEnd } from '../../../../store/draft';
import { isFilled } from '../../../../store/reducers';
import { useStore } from '../../../../store/store';
import { useActions } from '../../requests';
import { Login } from '../loginv2/Login';
import { MainPage } from './MainPage';
import { MobileSignup } from './MobileSignup';
import { Registration } from './Registration';
import { ReviewDetails } from './ReviewDetails';

/** Where Back leads from the steps that don't simply go one back. */
const backFrom: Record<number, number> = {
  2: 0, // The mobile number is the first step of a sign-up, wherever it began.
  9: 1, // The review before it holds nothing any more.
};

/** Where every visitor starts: the welcome page, and from there the sign-in or the steps of the sign-up. */
export default function SignUp() {
  const { indexScreen, username, setIndexScreen } = useStep();
  const { VerifyRegCode, VerifyNetwork, resetError, logout } = useActions();
  useDraftEnd(registration);

  const isSigningIn = useStore(
    ({ login }) => !login.isLoggedIn && (login.isLoggingIn || isFilled(login.session)),
  );
  const hasLeftSignIn = isSigningIn && indexScreen !== 1;
  useEffect(() => {
    // It goes no further, even if its answer is still to come.
    if (hasLeftSignIn) logout();
  }, [hasLeftSignIn, logout]);

  const signIn = () => setIndexScreen(1);
  const start = () => setIndexScreen(2);
  const next = () => setIndexScreen(indexScreen + 1);

  const steps: Record<number, ReactNode> = {
    0: <MainPage onStart={start} onSignIn={signIn} />,
    1: <Login onCreateAccount={start} />,
    2: <MobileSignup onNext={next} onSignIn={signIn} />,
    3: (
      <RegActivation
        check={VerifyRegCode}
        onNext={next}
        foot={
          <CancelButton
            label="I have no registration code"
            onPress={() => NavigationService.navigate('RegistrationScreen')}
          />
        }
      />
    ),
    4: <Registration onNext={next} />,
    5: <PINSetup onNext={next} />,
    6: <NetworkDetails check={VerifyNetwork} onNext={next} />,
    7: <AdditionalInfo onNext={next} />,
    8: (
      <ReviewDetails
        onCreated={(created) => setIndexScreen(9, created)}
        onUnclear={() => setIndexScreen(0)}
      />
    ),
    9: (
      <View style={styles.underHeader}>
        <Success
          logo="solvano"
          username={username}
          action="Proceed to account sign in"
          onContinue={() => {
            resetError();
            signIn();
          }}
        />
      </View>
    ),
  };

  const isSending = useIsSending();
  function onBack() {
    const { codeId, viewmore } = registration.values;
    // What is being sent is left whole: nothing lies beneath but a new start.
    if (isSending) NavigationService.startOver();
    // A step that shows something more closes that first.
    else if (codeId !== '' || viewmore) registration.set({ codeId: '', viewmore: '' });
    else setIndexScreen(backFrom[indexScreen] ?? Math.max(0, indexScreen - 1));
  }

  // Back never closes the app from here, but a browser's page can be left.
  const isWayOut = Platform.OS === 'web' && indexScreen === 0;
  useScreenBack(
    () => {
      onBack();
      return !isWayOut;
    },
    true,
    onBack,
  );

  return (
    <WizardScreen>
      {steps[indexScreen]}
      {indexScreen > 0 && <HeaderBar step={indexScreen - 1} count={8} onBack={onBack} />}
    </WizardScreen>
  );
}

const styles = StyleSheet.create({ underHeader: { flex: 1, paddingTop: HEADER_HEIGHT } });
