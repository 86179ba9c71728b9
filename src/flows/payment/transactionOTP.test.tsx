import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { transactionOTP as TransactionOTP } from './transactionOTP';

const store = configureStore({ reducer: () => ({ login: { session: { MOBILE: '09171234567' } } }) });
const calls = { onClose: jest.fn(), onChangetext: jest.fn(), resend: jest.fn(), onSubmit: jest.fn() };

function show(props: Partial<ComponentProps<typeof TransactionOTP>> = {}) {
  render(<TransactionOTP visible value="" counter={0} {...calls} {...props} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => jest.clearAllMocks());

it('names the phone that the code went to, and hands every action to its caller', () => {
  show();
  screen.getByText('Please enter the OTP Code that we sent to 09171234567 to continue the transaction.');
  fireEvent.changeText(screen.getByLabelText('Code'), '1234');
  press('Resend OTP');
  press('Submit Code');
  press('Dismiss');
  expect(calls.onChangetext).toHaveBeenCalledWith('1234');
  for (const call of [calls.resend, calls.onSubmit, calls.onClose]) expect(call).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Code does not match')).toBeNull();
});

it('asks for no new code while the countdown runs', () => {
  show({ counter: 42 });
  press('Resend OTP (42s)');
  expect(calls.resend).not.toHaveBeenCalled();
});

it('submits no second time while the code is checked', () => {
  show({ validateOTPResponse: { isLoad: true, error: {} } });
  press('Submit Code');
  expect(calls.onSubmit).not.toHaveBeenCalled();
});

it('tells that the code was refused', () => {
  show({ validateOTPResponse: { isLoad: false, error: { message: 'INVALID' } } });
  screen.getByText('Code does not match');
});
