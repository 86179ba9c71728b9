import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { answerAlert, shownAlert } from '../platform/alert';
import { inAppUpdates } from '../platform/inAppUpdates';
import { updates } from '../platform/updates';
import { store } from './store';
import { App } from './App';

jest.mock('../platform/updates', () => ({
  updates: { check: jest.fn(), download: jest.fn(), install: jest.fn() },
}));
jest.mock('../platform/inAppUpdates', () => ({ inAppUpdates: { check: jest.fn(), start: jest.fn() } }));
jest.mock('../platform/storage', () => ({ storage: { read: async () => undefined, write: async () => {} } }));
jest.mock('../platform/fonts', () => ({ loadFonts: async () => {} }));
// A test can't load the first screen by itself.
jest.mock('../faults');
jest.mock('./AppContainer', () => {
  const { Text } = jest.requireActual('react-native');
  return { AppContainer: () => <Text>the app</Text> };
});

const { check, download, install } = jest.mocked(updates);

async function start() {
  render(<App />);
  await act(async () => {});
}

/** Presses the alert's one button and tells what the alert said. */
async function answer() {
  const alert = shownAlert();
  await act(async () => answerAlert(alert?.buttons[0]));
  return alert && `${alert.title}: ${alert.message} [${alert.buttons[0]?.text}]`;
}

beforeEach(() => {
  jest.mocked(inAppUpdates.check).mockResolvedValue(undefined);
  check.mockResolvedValue(undefined);
  download.mockResolvedValue(undefined);
  install.mockResolvedValue(undefined);
});

it('shows the app once all checks have ended', async () => {
  jest.mocked(inAppUpdates.check).mockResolvedValue({});
  await start();
  expect(screen.getByText('Loading Services...')).toBeOnTheScreen();
  jest.mocked(inAppUpdates.start).mockResolvedValue(undefined);
  fireEvent.press(screen.getByText("Let's Go"));
  fireEvent.press(screen.getByRole('button', { name: "Let's Go" }));
  await act(async () => {});
  expect(inAppUpdates.start).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Remind me later'));
  expect(screen.getByText('the app')).toBeOnTheScreen();
});

it('installs an update, repeating just the step that failed', async () => {
  check.mockRejectedValueOnce(new Error()).mockResolvedValue({ description: 'Faster.' });
  download.mockRejectedValueOnce(new Error()).mockImplementation(async (onProgress) => onProgress(0.256));
  install.mockRejectedValueOnce(new Error()).mockReturnValue(new Promise(() => {}));
  const dispatch = jest.spyOn(store, 'dispatch');

  await start();
  expect(await answer()).toBe('Network Failed: Network request failed! Please try again. [Retry]');
  expect(await answer()).toBe(
    'Update available: An update is available that must be installed.\nFaster. [Install]',
  );
  expect(dispatch).not.toHaveBeenCalledWith({ type: 'logout/types/LOGOUT' });
  expect(await answer()).toBe('Network Failed: Network request failed! Please try again. (002) [Retry]');
  expect(screen.getByText('Downloading resources...')).toBeOnTheScreen();
  expect(screen.getByText('26')).toBeOnTheScreen();
  expect(dispatch).toHaveBeenCalledWith({ type: 'logout/types/LOGOUT' });
  expect(await answer()).toBe('Network Failed: Network request failed! Please try again. (003) [Retry]');
  expect(download).toHaveBeenCalledTimes(2);
  expect(install).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('the app')).toBeNull();
});
