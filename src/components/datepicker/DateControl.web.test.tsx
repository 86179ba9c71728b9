import { fireEvent, render, screen } from '@testing-library/react-native';

import { manilaTime } from '../../manila';
import { DateControl } from './DateControl.web';

const control = {
  style: undefined,
  'aria-label': 'Birth Date',
  'aria-invalid': false,
  'aria-describedby': undefined,
  accessibilityHint: undefined,
};

function open(onChangeText = jest.fn()) {
  render(
    <DateControl
      control={control}
      value={manilaTime('2021-01-05T12:00:00')}
      maximumDate={manilaTime('2026-05-20T12:00:00')}
      onChangeText={onChangeText}
      isActive
      setIsActive={() => {}}
    >
      {null}
    </DateControl>,
  );
  const input = screen.getByLabelText('Birth Date');
  return { input, change: (value: string) => fireEvent(input, 'change', { target: { value } }) };
}

it('takes a typed date whole, when the member leaves the field, and a picked one at once', () => {
  const onChangeText = jest.fn();
  const { input, change } = open(onChangeText);
  const type = (...values: string[]) => {
    fireEvent(input, 'keyDown', { key: '1' });
    values.forEach(change);
    fireEvent(input, 'blur');
  };

  type('2021-01-12', '2021-03-12', '3021-03-12');
  expect(onChangeText).not.toHaveBeenCalled();
  expect(input.props.value).toBe('2021-01-05');

  type('2021-03-12', '0001-03-12', '1990-03-12');
  change('1991-04-13');
  expect(onChangeText.mock.calls).toEqual([
    [manilaTime('1990-03-12T12:00:00')],
    [manilaTime('1991-04-13T12:00:00')],
  ]);
});

it('has no calendar in the way of Tab in Firefox once the year is typed, and stays open to it before', () => {
  Object.assign(globalThis, { CSS: { supports: () => true } });
  const { input, change } = open();
  const tabAfter = (value: string) => {
    fireEvent(input, 'keyDown', { key: '1' });
    change(value);
    fireEvent(input, 'keyDown', { key: 'Tab' });
  };
  tabAfter('2021-03-05');
  expect(input.props.readOnly).toBe(false);
  tabAfter('1990-03-05');
  expect(input.props.readOnly).toBe(true);
});
