import { fireEvent, render, screen } from '@testing-library/react-native';

import { DateControl } from './DateControl.web';

const control = {
  style: undefined,
  'aria-label': 'Birth Date',
  'aria-invalid': false,
  'aria-describedby': undefined,
  accessibilityHint: undefined,
};

it('takes a typed date whole, when the member leaves the field, and a picked one at once', () => {
  const onPick = jest.fn();
  render(
    <DateControl
      control={control}
      value={new Date(2021, 0, 5)}
      maximumDate={new Date(2026, 4, 20)}
      onPick={onPick}
      isOpen
      setIsOpen={() => {}}
    >
      {null}
    </DateControl>,
  );
  const input = screen.getByLabelText('Birth Date');
  const change = (value: string) => fireEvent(input, 'change', { target: { value } });
  const type = (...values: string[]) => {
    fireEvent(input, 'keyDown');
    values.forEach(change);
    fireEvent(input, 'blur');
  };

  type('2021-01-12', '2021-03-12', '3021-03-12');
  expect(onPick).not.toHaveBeenCalled();
  expect(input.props.value).toBe('2021-01-05');

  type('2021-03-12', '0001-03-12', '1990-03-12');
  change('1991-04-13');
  expect(onPick.mock.calls).toEqual([[new Date(1990, 2, 12, 12)], [new Date(1991, 3, 13, 12)]]);
});
