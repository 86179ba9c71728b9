import { act, render, screen, userEvent } from '@testing-library/react-native';

import { showAlert } from '../../platform/alert';
import { capture } from '../../platform/capture';
import { saveToGallery } from '../../platform/gallery';
import { Receipt } from './Receipt';

jest.mock('../../platform/alert');
jest.mock('../../platform/capture', () => ({ capture: jest.fn() }));
jest.mock('../../platform/gallery', () => ({ saveToGallery: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useRoute: () => ({}),
}));
jest.mock('../../navigation/useIsSettled', () => ({ useIsSettled: () => true }));
jest.mock('../../store/wallets', () => ({ useWalletActions: () => ({ fetchfund: jest.fn() }) }));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0 }) }));

const controls = /Download|New Transaction|return home/;

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(capture).mockResolvedValue('file://picture');
  jest.mocked(saveToGallery).mockResolvedValue();
});

async function download() {
  render(
    <Receipt
      headline="Sent"
      rows={[['Sent to', 'Juan']]}
      number="VP 73/1"
      newTransaction={['SendMoneyNavigator']}
    />,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Download' }));
}

it('keeps its own controls out of the picture, and says "Success" only once that is saved', async () => {
  let draw = (_: string) => {};
  let save = () => {};
  jest.mocked(capture).mockReturnValue(new Promise((resolve) => (draw = resolve)));
  jest.mocked(saveToGallery).mockReturnValue(new Promise((resolve) => (save = resolve)));
  await download();
  expect(screen.queryAllByText(controls)).toHaveLength(0);
  await act(async () => draw('file://picture'));
  expect(screen.queryAllByText(controls)).toHaveLength(3);
  expect(saveToGallery).toHaveBeenCalledWith('file://picture', 'receipt-VP-73-1');
  expect(showAlert).not.toHaveBeenCalled();
  await act(async () => save());
  expect(showAlert).toHaveBeenCalledWith('Success', 'You can now view your receipt in your gallery');
});

it.each([
  ['drawing', capture],
  ['saving', saveToGallery],
])('gives the controls back and says what failed when %s fails', async (_, step) => {
  jest.mocked(step).mockRejectedValue(new Error('No space left'));
  await download();
  expect(screen.queryAllByText(controls)).toHaveLength(3);
  expect(jest.mocked(showAlert).mock.calls).toEqual([['Receipt not saved', 'No space left']]);
});
