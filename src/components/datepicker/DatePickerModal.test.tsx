import { fireEvent, render, screen } from '@testing-library/react-native';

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

  screen.rerender(<InputDate {...field} value={new Date(2021, 0, 5)} />);
  expect(screen.getByText('January 05, 2021')).toBeOnTheScreen();
  press('Birth Date');
  expect(screen.getByText('Tuesday, 05 January 2021')).toBeOnTheScreen();
  press('SET DATE');
  expect(onChangeText).toHaveBeenCalledWith(new Date(2021, 0, 5, 12));
});

test('limits count by day, and hold from the start', () => {
  const onChangeText = jest.fn();
  const today = new Date(2026, 4, 20, 18);
  const field = { label: 'Expiry Date', onChangeText, minimumDate: today };
  render(<InputDate {...field} value={new Date(2026, 4, 20, 8)} />);
  press('Expiry Date');
  press('SET DATE');
  screen.rerender(<InputDate {...field} value={new Date(2019, 0, 1)} />);
  press('Expiry Date');
  press('SET DATE');
  expect(onChangeText.mock.calls).toEqual([[new Date(2026, 4, 20, 12)], [new Date(2026, 4, 20, 12)]]);
});

test('a time is handed on as it was picked', () => {
  const onChangeText = jest.fn();
  render(<InputDate label="Time" icon="time" mode="time" onChangeText={onChangeText} />);
  press('Time');
  turnWheel(new Date(2026, 4, 20, 18, 45, 10));
  expect(screen.getByText('06:45 PM')).toBeOnTheScreen();
  press('SET TIME');
  expect(onChangeText).toHaveBeenCalledWith(new Date(2026, 4, 20, 18, 45, 10));
});
