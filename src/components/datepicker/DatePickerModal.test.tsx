import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { manilaTime } from '../../manila';
import { InputDate } from '../inputs/InputDate';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const turnWheel = (date: Date) =>
  fireEvent(screen.getByTestId('wheel'), 'change', { nativeEvent: { timestamp: date.getTime() } });

test('each opening starts from the current value, whatever the wheel showed before', () => {
  const onChangeText = jest.fn();
  const field = { label: 'Birth Date', onChangeText };
  render(<InputDate {...field} value="2020/02/29" format="YYYY/MM/DD" />);
  press('Birth Date');
  expect(screen.getByText('Saturday, 29 February 2020')).toBeOnTheScreen();
  turnWheel(new Date(2001, 0, 1));
  press('Close');
  expect(onChangeText).not.toHaveBeenCalled();

  screen.rerender(<InputDate {...field} value={manilaTime('2021-01-05T00:30:00')} />);
  expect(screen.getByText('January 05, 2021')).toBeOnTheScreen();
  press('Birth Date');
  expect(screen.getByText('Tuesday, 05 January 2021')).toBeOnTheScreen();
  press('SET DATE');
  expect(onChangeText).toHaveBeenCalledWith(manilaTime('2021-01-05T12:00:00'));
});

test('limits count by day, and hold from the start', () => {
  const onChangeText = jest.fn();
  const today = manilaTime('2026-05-20T18:00:00');
  const field = { label: 'Expiry Date', onChangeText, minimumDate: today };
  render(<InputDate {...field} value={manilaTime('2026-05-20T08:00:00')} />);
  press('Expiry Date');
  press('SET DATE');
  screen.rerender(<InputDate {...field} value={manilaTime('2019-01-01T12:00:00')} />);
  press('Expiry Date');
  press('SET DATE');
  const noon = manilaTime('2026-05-20T12:00:00');
  expect(onChangeText.mock.calls).toEqual([[noon], [noon]]);
});

test('a date confirmed while the wheel turns is the one at which it stops, or that at which it stood', () => {
  jest.useFakeTimers();
  const onChangeText = jest.fn();
  render(
    <InputDate label="Birth Date" value={manilaTime('2021-01-05T12:00:00')} onChangeText={onChangeText} />,
  );
  const confirm = (turned?: Date) => {
    press('Birth Date');
    fireEvent(screen.getByTestId('wheel'), 'touchStart');
    press('SET DATE');
    expect(onChangeText).not.toHaveBeenCalled();
    if (turned) turnWheel(turned);
    else act(() => jest.advanceTimersByTime(1000));
    return onChangeText.mock.calls.splice(0);
  };
  expect(confirm(new Date(1990, 2, 7))).toEqual([[manilaTime('1990-03-07T12:00:00')]]);
  expect(confirm()).toEqual([[manilaTime('2021-01-05T12:00:00')]]);
  jest.useRealTimers();
});

test('a time is handed on as Manila’s', () => {
  const onChangeText = jest.fn();
  render(<InputDate label="Time" icon="time" mode="time" onChangeText={onChangeText} />);
  press('Time');
  turnWheel(new Date(2026, 4, 20, 18, 45, 10));
  expect(screen.getByText('06:45 PM')).toBeOnTheScreen();
  press('SET TIME');
  expect(onChangeText).toHaveBeenCalledWith(manilaTime('2026-05-20T18:45:10'));
});
