import { act, render } from '@testing-library/react-native';
import { Alert, type GestureResponderEvent } from 'react-native';

import { showAlert } from './alert';
import { AlertHost } from './AlertHost';
import { doubleTapTime, isStray } from './strayTap';

it('lets the second tap of a double tap pass before the next alert, and before the app', async () => {
  jest.useFakeTimers();
  const show = jest.spyOn(Alert, 'alert').mockImplementation();
  const titles = () => show.mock.calls.map(([title]) => title);
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  const tile = { currentTarget: { getBoundingClientRect() {} }, nativeEvent: {} } as GestureResponderEvent;

  showAlert('First', '');
  showAlert('Second', '');
  render(<AlertHost />);
  await wait(0);
  await act(async () => show.mock.lastCall?.[2]?.[0]?.onPress?.());
  await wait(doubleTapTime - 1);
  expect(titles()).toEqual(['First']);
  expect(isStray(tile)).toBe(true);
  await wait(doubleTapTime);
  expect(titles()).toEqual(['First', 'Second']);
  expect(isStray(tile)).toBe(false);
});
