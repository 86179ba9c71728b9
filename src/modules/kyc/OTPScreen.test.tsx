import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { NavigationService } from '../../navigation/NavigationService';
import { holdAlert } from '../../platform/alert';
import { createStore } from '../../app/store';
import { LOGIN_COMPLETE } from '../login/types';
import OTPScreen from './components/OTPScreen';

jest.mock('../../platform/alert');
jest.mock('../../platform/storage');

const Stack = createStackNavigator();
const sent: unknown[] = [];
const open = jest.fn();
let answer = {};

async function show(params: object) {
  sent.length = 0;
  jest.spyOn(NavigationService, 'navigate').mockImplementation(open);
  jest.spyOn(global, 'fetch').mockImplementation(async (address, request) => {
    sent.push([String(address).replace(/^.*?\d\//, '/'), JSON.parse(String(request?.body))]);
    return new Response(JSON.stringify(answer));
  });
  const store = createStore();
  const member = { REGCODE: 'VLM1', MOBILE: '0917', USER_KYC: 'APPROVED', KYC_LEVEL: 'FULLY' };
  store.dispatch({ type: LOGIN_COMPLETE, data: member });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="OTPVerification" component={OTPScreen} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return store;
}

const type = async (code: string) => {
  fireEvent.changeText(screen.getByLabelText('Code'), code);
  await act(async () => {});
};

it('updates the account with the sixth character, and leaves the verification as it is', async () => {
  const store = await show({ account_update: { address: '7 Sinsuat Avenue', birthCityCode: '133902' } });
  await type('12a45 ');
  expect(sent).toEqual([]);
  answer = { code: 400, message: 'Incorrect code' };
  await type('12a456');
  expect(holdAlert).toHaveBeenCalledWith('Error!', '"Incorrect code"');
  expect(open).not.toHaveBeenCalled();
  answer = { code: 200 };
  await type('12a45');
  await type('12a 457');
  expect(sent.at(-1)).toEqual(['/account/update', { otpNumber: '12a457', address: '7 Sinsuat Avenue' }]);
  expect(open).toHaveBeenCalledWith('Profile');
  const { login, kyc } = store.getState();
  expect(login.session).toMatchObject({ USER_KYC: 'APPROVED', KYC_LEVEL: 'FULLY' });
  expect(kyc.updateProfile.data).toEqual({ address: '7 Sinsuat Avenue' });
});

it('changes the password, and keeps nothing of it', async () => {
  answer = { code: 200, data: { user: { accounts: [{ regcode: 'VLM1', password: 'New#2026' }] } } };
  const store = await show({ requestType: 'CHANGE_PASSWORD', account_update: { password: 'New#2026' } });
  await type('123456');
  expect(sent).toEqual([['/password/update', { otpNumber: '123456', password: 'New#2026' }]]);
  expect(open).toHaveBeenCalledWith('Home');
  expect(JSON.stringify(store.getState())).not.toContain('New#2026');
});

it('asks for another code after a minute', async () => {
  jest.useFakeTimers();
  await show({});
  expect(screen.queryByText('Resend code')).toBeNull();
  await act(async () => jest.advanceTimersByTime(60_000));
  answer = { code: 200 };
  fireEvent.press(screen.getByText('Resend code'));
  await act(async () => {});
  expect(sent).toEqual([['/otp-number/request', { requestType: 'ACCOUNT_UPDATE' }]]);
  screen.getByText('Resend code in 60 seconds');
  jest.useRealTimers();
});
