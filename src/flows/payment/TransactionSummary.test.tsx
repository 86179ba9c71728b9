import { fireEvent, render, screen } from '@testing-library/react-native';

import { useHardwareBack } from '../../platform/useHardwareBack';
import { idle } from '../../store/reducers';
import { TransactionSummary } from './TransactionSummary';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../platform/useHardwareBack');

it('is confirmed once, and not left by Back, however long the receipt takes to cover it', () => {
  const onConfirm = jest.fn();
  const summary = (data: object) => (
    <TransactionSummary buttonLabel="Send" request={{ ...idle, data }} onConfirm={onConfirm}>
      {null}
    </TransactionSummary>
  );
  render(summary({ trackingno: 'of the transfer before' }));
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(useHardwareBack).toHaveBeenLastCalledWith(expect.anything(), false);
  screen.rerender(summary({ trackingno: 'of this one' }));
  expect(useHardwareBack).toHaveBeenLastCalledWith(expect.anything(), true);
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(onConfirm).toHaveBeenCalledTimes(1);
});
