import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { Platform } from 'react-native';

import type { SignUpStep } from '../modules/login/routes';
import { OwnThreads } from '../modules/members/ownThreads';
import { NavigationService } from '../navigation/NavigationService';
import { GestureRoot } from '../platform/GestureRoot';
import { KeyboardProvider } from '../platform/keyboard';
import { useHardwareBack } from '../platform/useHardwareBack';
import { RootStackScreen } from './RootStackScreen';
import { useReopening } from './reopening';
import { useChatNotifications } from './useChatNotifications';
import { useUnreadDeeds } from './useUnreadDeeds';

/** The whole app, once start-up is over. */
export function AppContainer({ firstStep }: { firstStep?: SignUpStep }) {
  const navigation = useNavigationContainerRef();
  const threads = useChatNotifications();
  const reopened = useReopening();
  useUnreadDeeds();

  // On a phone the stacks answer Back themselves.
  useHardwareBack(NavigationService.goBack, Platform.OS === 'web');

  return (
    <GestureRoot>
      <KeyboardProvider>
        <NavigationContainer
          ref={navigation}
          onReady={() => NavigationService.setTopLevelNavigator(navigation)}
          initialState={firstStep ? signUpAt(firstStep) : reopened}
          documentTitle={{ enabled: false }}
        >
          <OwnThreads value={threads}>
            <RootStackScreen />
          </OwnThreads>
        </NavigationContainer>
      </KeyboardProvider>
    </GestureRoot>
  );
}

/** Where a visitor goes on who has seen the welcome page already. */
const signUpAt = (step: SignUpStep) => ({
  routes: [{ name: 'LoginScreen', state: { routes: [{ name: 'Login', params: { step } }] } }],
});
