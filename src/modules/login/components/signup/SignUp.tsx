import { use, type ComponentType } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { useScreenBack } from '../../../../navigation/useScreenBack';
import { Login } from '../loginv2/Login';
import { HeaderBar } from './HeaderBar';
import { MainPage } from './MainPage';
import { RegistrationSoon } from './RegistrationSoon';
import { SignupContext } from './SignupContext';
import { Success } from './Success';

/** The steps by number; those between come with the sign-up itself. */
const steps: Record<number, ComponentType> = { 0: MainPage, 1: Login, 9: Success };

/** Where Back leads from the steps that don't simply go one back. */
const backFrom: Record<number, number> = {
  2: 0, // The mobile number is the first step of a sign-up, wherever it began.
  9: 1, // The review before it holds nothing any more.
};

/** Shows one step of the wizard. */
export function SignUp() {
  const { indexScreen, setIndexScreen, viewmore, setViewMore } = use(SignupContext);
  const Step = steps[indexScreen] ?? RegistrationSoon;

  function onBack() {
    if (viewmore) setViewMore('');
    else setIndexScreen(backFrom[indexScreen] ?? Math.max(0, indexScreen - 1));
  }

  // Back never closes the app from here, but a browser's page can be left.
  const isWayOut = Platform.OS === 'web' && indexScreen === 0;
  useScreenBack(() => {
    onBack();
    return !isWayOut;
  });

  return (
    <View style={styles.fill}>
      <Step />
      {indexScreen > 0 && <HeaderBar indexScreen={indexScreen} onBack={onBack} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
