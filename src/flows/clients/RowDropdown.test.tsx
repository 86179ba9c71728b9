import { fireEvent, render, screen } from '@testing-library/react-native';

import { RowDropdown } from './RowDropdown';

it('tells documents of one kind apart by their number and expiry', () => {
  const renewed = { id: 2, description: 'PASSPORT', number: 'P2', expiry: '2034-08-14' };
  const ids = [
    { id: 1, description: 'PASSPORT', number: 'P1', expiry: '2024-08-14' },
    renewed,
    { id: 3, description: 'POSTAL ID', number: 'PRN1', expiry: '' },
  ];
  const onChange = jest.fn();
  render(<RowDropdown label="ID Type" options={ids} onChangeText={onChange} />);
  fireEvent.press(screen.getByLabelText('ID Type'));
  expect(screen.getByRole('radio', { name: 'PASSPORT, P1, until 2024-08-14' })).toBeOnTheScreen();
  expect(screen.getByRole('radio', { name: 'POSTAL ID' })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('radio', { name: 'PASSPORT, P2, until 2034-08-14' }));
  expect(onChange).toHaveBeenCalledWith(renewed);
});
