import { fireEvent, render, screen } from '@testing-library/react-native';

import { GuardedTaps, Pressable } from './Pressable';

it('does nothing where a tap was meant for the control that lay there before', () => {
  jest.useFakeTimers();
  const presses: string[] = [];
  const foot = { getBoundingClientRect: () => ({ left: 0, right: 390, top: 740, bottom: 800 }) };
  const controls = { Next: foot, Pay: { ...foot }, Help: { ...foot }, Row: { ...foot } };
  const tap = (name: keyof typeof controls, pageY: number, after: number) => {
    jest.advanceTimersByTime(after);
    const patience = name === 'Row' ? 300 : undefined;
    render(
      <GuardedTaps value={name === 'Pay'}>
        <Pressable aria-label={name} patience={patience} onPress={() => presses.push(name)} />
      </GuardedTaps>,
    );
    const event = { currentTarget: controls[name], nativeEvent: { pageX: 195, pageY } };
    fireEvent.press(screen.getByLabelText(name), event);
    return presses.splice(0).length > 0;
  };
  expect(tap('Next', 760, 0)).toBe(true);
  expect(tap('Pay', 770, 700)).toBe(false);
  expect(tap('Pay', 770, 799)).toBe(false);
  expect(tap('Pay', 770, 600)).toBe(false);
  expect(tap('Pay', 770, 700)).toBe(true);
  // The same control works at any speed, and so does its neighbour.
  expect(tap('Pay', 745, 50)).toBe(true);
  expect(tap('Help', 735, 50)).toBe(true);
  // What shows at once is tapped again by mistake for a short time only, unless that would move money.
  expect(tap('Row', 760, 1500)).toBe(true);
  expect(tap('Pay', 760, 400)).toBe(false);
  expect(tap('Help', 760, 300)).toBe(true);
});
