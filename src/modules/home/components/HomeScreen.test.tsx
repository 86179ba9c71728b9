import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { documents } from '../../../api/documents';
import { RestApi } from '../../../api/RestApi';
import { NavigationService } from '../../../navigation/NavigationService';
import { showAlert } from '../../../platform/alert';
import { createStore } from '../../../app/store';
import HomeScreen from './HomeScreen';

jest.mock('@expo/vector-icons/MaterialIcons', () => 'Icon');
jest.mock('../../../platform/alert');
jest.mock('../../../components/animation/drawerProgress', () => ({
  useDrawerProgress: () => ({ get: () => 0 }),
}));

const mockBack = jest.fn();
jest.mock('../../../platform/useHardwareBack', () => ({
  useHardwareBack: (onBack: () => boolean) => mockBack.mockImplementation(onBack),
}));

const Stack = createStackNavigator();

it('makes a new member known to the chat, and asks before Back signs out', async () => {
  const store = createStore();
  store.dispatch({
    type: 'login/types/LOGIN_COMPLETE',
    data: { REGCODE: 'VLM1', FIRSTNAME: 'ANA', LASTNAME: 'DIZON' },
  });
  jest.spyOn(RestApi, 'callGet').mockResolvedValue({ wallets: [] });
  const set = jest.fn();
  jest.spyOn(documents, 'transact').mockImplementation((step) => step({ get: async () => undefined, set }));
  render(
    <Provider store={store}>
      <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={HomeScreen} />
          <Stack.Screen name="Reports">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
  expect(set).toHaveBeenCalledWith('Users', 'VLM1', {
    regcode: 'VLM1',
    unseen_msg: 0,
    thread: [],
    name: 'ANA DIZON',
  });

  await act(async () => NavigationService.navigate('Reports'));
  expect(mockBack()).toBe(false);
  await act(async () => NavigationService.navigate('Home'));
  expect(mockBack()).toBe(true);
  const [title, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(title).toBe('Sign Out?');
  await act(async () => buttons?.find(({ text }) => text === 'Okay')?.onPress?.());
  expect(store.getState().login.isLoggedIn).toBe(false);
});
