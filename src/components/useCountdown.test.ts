import { act, renderHook } from '@testing-library/react-native';

import { useCountdown } from './useCountdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

it('counts from 60 to 0 in steps of a second, and anew from each start', () => {
  const { result } = renderHook(() => useCountdown());
  const seen: number[] = [result.current.seconds];
  act(() => result.current.start());
  seen.push(result.current.seconds);
  pass(999);
  seen.push(result.current.seconds);
  pass(1);
  seen.push(result.current.seconds);
  expect(seen).toEqual([0, 60, 60, 59]);

  act(() => result.current.start());
  expect(result.current.seconds).toBe(60);
  for (let second = 59; second >= 0; second -= 1) {
    pass(1000);
    expect(result.current.seconds).toBe(second);
  }
});

it('ends in time although the clock is set back', () => {
  const { result } = renderHook(() => useCountdown());
  act(() => result.current.start());
  jest.setSystemTime(Date.now() - 86_400_000);
  pass(15_000);
  expect(result.current.seconds).toBe(45);
});

it('is right again after the app was in the background', () => {
  const { result } = renderHook(() => useCountdown());
  act(() => result.current.start());
  jest.setSystemTime(Date.now() + 44_000);
  pass(1000);
  expect(result.current.seconds).toBe(15);
  jest.setSystemTime(Date.now() + 600_000);
  pass(1000);
  expect(result.current.seconds).toBe(0);
});
