import { act, render } from '@testing-library/react-native';
import { Alert, AppState, Platform, type GestureResponderEvent } from 'react-native';

import { answerAlert, holdAlert, showAlert } from '../../platform/alert';
import { doubleTapTime, isStray } from '../../platform/strayTap';
import { AlertHost } from './AlertHost';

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
  act(() => answerAlert());
});

it('shows an alert again to who comes back, since Android may have lost it, and takes one answer', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const listen = jest.spyOn(AppState, 'addEventListener');
  const show = jest.spyOn(Alert, 'alert').mockImplementation();
  const onPress = jest.fn();
  showAlert('Sent', '', [{ text: 'OK', onPress }]);
  render(<AlertHost />);
  await act(() => jest.advanceTimersByTimeAsync(doubleTapTime));
  await act(async () => {
    for (const state of ['background', 'active'] as const) listen.mock.lastCall?.[1](state);
  });
  expect(show).toHaveBeenCalledTimes(2);
  await act(async () => show.mock.calls.forEach(([, , buttons]) => buttons?.[0]?.onPress?.()));
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('shows again what was closed before anybody can have read it', async () => {
  const show = jest.spyOn(Alert, 'alert').mockImplementation();
  const onPress = jest.fn();
  const press = () => act(async () => show.mock.lastCall?.[2]?.[0]?.onPress?.());
  holdAlert('Refused', '', [{ text: 'OK', onPress }]);
  render(<AlertHost />);
  await act(() => jest.advanceTimersByTimeAsync(doubleTapTime));
  await press();
  expect(show).toHaveBeenCalledTimes(2);
  await act(() => jest.advanceTimersByTimeAsync(1200));
  await press();
  expect(show).toHaveBeenCalledTimes(2);
  expect(onPress).toHaveBeenCalledTimes(1);
});
