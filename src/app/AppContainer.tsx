import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { NavigationService } from '../navigation/NavigationService';
import { KeyboardProvider } from '../platform/keyboard';
import { RootStackScreen } from './RootStackScreen';
import { useChatNotifications } from './useChatNotifications';

/** The whole app, once start-up is over. */
export function AppContainer() {
  const navigation = useNavigationContainerRef();
  useChatNotifications();
  return (
    <GestureHandlerRootView>
      <KeyboardProvider>
        <NavigationContainer
          ref={navigation}
          onReady={() => NavigationService.setTopLevelNavigator(navigation)}
          documentTitle={{ formatter: () => 'Solvano' }}
        >
          <RootStackScreen />
        </NavigationContainer>
      </KeyboardProvider>
    </GestureHandlerRootView>
  );
}
