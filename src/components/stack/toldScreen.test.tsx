import { act, render } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';

import { isStray } from '../../platform/strayTap';
import { toldScreen } from './toldScreen';

it('takes no tap for a moment that was meant for what has opened it', async () => {
  jest.useFakeTimers();
  const box = { left: 0, right: 390, top: 740, bottom: 800 };
  const tap = () => {
    const currentTarget = { getBoundingClientRect: () => box };
    const nativeEvent = { pageX: 195, pageY: 760, timestamp: performance.now() };
    return { currentTarget, nativeEvent } as unknown as GestureResponderEvent;
  };
  expect(isStray(tap())).toBe(false);
  jest.advanceTimersByTime(600);
  const Screen = toldScreen(async () => ({ default: () => null }));
  render(<Screen />);
  await act(async () => {});
  jest.advanceTimersByTime(100);
  expect(isStray(tap())).toBe(true);
  jest.advanceTimersByTime(400);
  expect(isStray(tap())).toBe(false);
});
