import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { Platform } from 'react-native';

import { OwnThreads } from '../modules/members/ownThreads';
import { NavigationService } from '../navigation/NavigationService';
import { GestureRoot } from '../platform/GestureRoot';
import { KeyboardProvider } from '../platform/keyboard';
import { useHardwareBack } from '../platform/useHardwareBack';
import { RootStackScreen } from './RootStackScreen';
import { useChatNotifications } from './useChatNotifications';
import { useInterrupted } from './useInterrupted';

/** The whole app, once start-up is over. */
export function AppContainer() {
  const navigation = useNavigationContainerRef();
  const threads = useChatNotifications();
  useInterrupted();

  // On a phone the stacks answer Back themselves.
  useHardwareBack(NavigationService.goBack, Platform.OS === 'web');

  return (
    <GestureRoot>
      <KeyboardProvider>
        <NavigationContainer
          ref={navigation}
          onReady={() => NavigationService.setTopLevelNavigator(navigation)}
          documentTitle={{ formatter: () => 'Solvano' }}
        >
          <OwnThreads value={threads}>
            <RootStackScreen />
          </OwnThreads>
        </NavigationContainer>
      </KeyboardProvider>
    </GestureRoot>
  );
}
