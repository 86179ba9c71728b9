import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { NavigationService } from '../../navigation/NavigationService';
import { createStore } from '../../app/store';
import EmailVerification from './components/EmailVerification';
import MobileVerification from './components/MobileVerification';
import Success from './components/Success';
import { REGISTER } from './types';

jest.mock('../../platform/storage');
jest.mock('../../navigation/useIsSettled', () => ({ useIsSettled: () => true }));

const member = {
  REGCODE: 'VLM1',
  EMAIL: 'ana@example.com',
  MOBILE: '+639171234567',
  SYSTEM_KEY_TOKEN: { token: 'token' },
};

const Root = createStackNavigator();
const Stack = createStackNavigator();
let store: ReturnType<typeof createStore>;

async function open(route: string) {
  store = createStore();
  const Registration = () => (
    <Stack.Navigator initialRouteName={route}>
      <Stack.Screen name="EmailVerification" component={EmailVerification} />
      <Stack.Screen name="MobileVerification" component={MobileVerification} />
      <Stack.Screen name="SuccessScreen" component={Success} />
    </Stack.Navigator>
  );
  render(
    <Provider store={store}>
      <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
        <Root.Navigator>
          <Root.Screen name="RegistrationScreen" component={Registration} />
          <Root.Screen name="LoginScreen">{() => <Text>Welcome</Text>}</Root.Screen>
        </Root.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
}

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const type = (text: string) => userEvent.type(screen.getByLabelText('code'), text);

const answers: { status?: number; body: object }[] = [];
const sent: [string, object][] = [];

beforeEach(() => {
  jest.spyOn(global, 'fetch').mockImplementation(async (address, request) => {
    sent.push([String(address).replace(/^.*\/v2/, '/v2'), JSON.parse(String(request?.body))]);
    const { status = 200, body } = answers.shift() ?? { body: {} };
    return new Response(JSON.stringify(body), { status });
  });
});

it('leads a new member from the address over the number to a session', async () => {
  await open('EmailVerification');
  await act(async () => store.dispatch({ type: REGISTER.success, data: member }));
  answers.push(
    { body: { data: { id: 'first' } } },
    { status: 400, body: { code: 400 } },
    { status: 400, body: { message: 'Wrong code' } },
    { body: { code: 200 } },
  );
  await press('Verify Email');
  await press('Send OTP');
  // The seconds run on while the form is hidden.
  await press('Go back');
  await press('Verify Email');
  expect(screen.getByRole('button', { name: /^Resend \(\d+\)$/ })).toBeDisabled();
  await type('1');
  await press('Verify');
  expect(screen.getByText('The server refused this, and gave no reason.')).toBeTruthy();
  await press('Verify');
  expect(screen.getByText('Wrong code')).toBeTruthy();
  await press('Verify');

  answers.push({ body: { data: { id: 'second' } } }, { body: { code: 200 } });
  await press('Verify Mobile');
  await press('Send OTP');
  await type('2');
  await press('Verify');
  expect(sent.slice(-2)).toEqual([
    ['/v2-otp/sendOTP', { mobileNumber: '09171234567', regcode: 'VLM1' }],
    ['/v2-otp/validateOTP', { mobileNumber: '09171234567', id: 'second', inputCode: '2', regcode: 'VLM1' }],
  ]);
  await press('Tap here to continue');
  expect(store.getState().login).toMatchObject({ isLoggedIn: true, session: member });
});

it('signs nobody in who has not registered', async () => {
  await open('SuccessScreen');
  await press('Tap here to continue');
  expect(store.getState().login.isLoggedIn).toBe(false);
  expect(screen.getByText('Welcome')).toBeTruthy();
});
