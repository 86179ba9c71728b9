import { fireEvent, render, screen } from '@testing-library/react-native';

import { GuardedTaps, Pressable } from './Pressable';

it('does nothing where a tap was meant for the control that lay there before', () => {
  jest.useFakeTimers();
  const presses: string[] = [];
  const foot = { getBoundingClientRect: () => ({ left: 0, right: 390, top: 740, bottom: 800 }) };
  const controls = { Next: foot, Pay: { ...foot }, Help: { ...foot }, Row: { ...foot } };
  const tap = (name: keyof typeof controls, pageY: number, after: number, wait = 0) => {
    jest.advanceTimersByTime(after);
    const timestamp = performance.now() - wait;
    render(
      <GuardedTaps value={name === 'Pay'}>
        <Pressable aria-label={name} onPress={() => presses.push(name)} />
      </GuardedTaps>,
    );
    const event = { currentTarget: controls[name], nativeEvent: { pageX: 195, pageY, timestamp } };
    fireEvent.press(screen.getByLabelText(name), event);
    return presses.splice(0).length > 0;
  };
  expect(tap('Next', 760, 0)).toBe(true);
  expect(tap('Help', 770, 340)).toBe(false);
  expect(tap('Help', 770, 360)).toBe(true);
  // A busy phone answers late.
  expect(tap('Row', 770, 600, 300)).toBe(false);
  expect(tap('Help', 770, 360)).toBe(true);
  // The same control works at any speed, and so does its neighbour.
  expect(tap('Help', 745, 50)).toBe(true);
  expect(tap('Row', 735, 50)).toBe(true);
  // Whoever taps on and on moves no money.
  expect(tap('Next', 760, 1000)).toBe(true);
  for (let times = 0; times < 4; times++) expect(tap('Pay', 760, 600)).toBe(false);
  expect(tap('Pay', 760, 1200)).toBe(true);
});
