import { act, render } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { showAlert } from './alert';
import { AlertHost } from './AlertHost';
import { doubleTapTime, noteTap } from './doubleTap';

it('lets the second tap of a double tap pass before the next alert, and before the app', async () => {
  jest.useFakeTimers();
  const show = jest.spyOn(Alert, 'alert').mockImplementation();
  const titles = () => show.mock.calls.map(([title]) => title);
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  const tile = { target: 'tile', at: { x: 1, y: 1 } };

  showAlert('First', '');
  showAlert('Second', '');
  render(<AlertHost />);
  await wait(0);
  await act(async () => show.mock.lastCall?.[2]?.[0]?.onPress?.());
  await wait(doubleTapTime - 1);
  expect(titles()).toEqual(['First']);
  expect(noteTap(tile)).toBe(true);
  await wait(doubleTapTime);
  expect(titles()).toEqual(['First', 'Second']);
  expect(noteTap(tile)).toBe(false);
});
