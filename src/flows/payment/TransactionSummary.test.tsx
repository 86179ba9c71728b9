import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { useHardwareBack } from '../../platform/useHardwareBack';
import { Intent } from '../../store/request';
import { TransactionSummary } from './TransactionSummary';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(() => true),
  useRoute: () => ({}),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../store/wallets', () => ({ useWalletActions: () => ({ fetchfund: jest.fn() }) }));
jest.mock('../../platform/useHardwareBack');

jest.useFakeTimers();

it('is confirmed once, by no stray tap, not left by Back before the receipt covers it, and then starts afresh', () => {
  const onConfirm = jest.fn();
  const cancel = jest.fn();
  const ask = () => new Intent(async () => undefined);
  const summary = (reply?: object) => (
    <TransactionSummary
      buttonLabel="Send"
      missingPassword="Missing"
      request={{ ask, isBusy: false, reply, cancel }}
      onConfirm={onConfirm}
    >
      {null}
    </TransactionSummary>
  );
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  render(summary());
  fireEvent.changeText(screen.getByLabelText('Transaction Password'), 'secret');
  press();
  expect(onConfirm).not.toHaveBeenCalled();
  const settle = () => act(() => jest.advanceTimersByTime(1200));
  settle();
  press();
  expect(onConfirm.mock.calls).toEqual([['secret']]);
  expect(useHardwareBack).toHaveBeenLastCalledWith(expect.anything(), false);

  screen.rerender(summary({ trackingno: '1' }));
  expect(useHardwareBack).toHaveBeenLastCalledWith(expect.anything(), true);
  press();
  jest.mocked(useIsFocused).mockReturnValue(false);
  screen.rerender(summary({ trackingno: '1' }));
  expect(cancel).not.toHaveBeenCalled();
  jest.mocked(useIsFocused).mockReturnValue(true);
  screen.rerender(summary({ trackingno: '1' }));
  expect(cancel).toHaveBeenCalledTimes(1);
  screen.rerender(summary());
  settle();
  press();
  expect(screen.getByText('Missing')).toBeOnTheScreen();
  expect(onConfirm).toHaveBeenCalledTimes(1);
});
