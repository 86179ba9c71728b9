import { render, screen } from '@testing-library/react-native';

import { ServiceItem } from './ServiceItem';

jest.mock('@expo/vector-icons/MaterialIcons', () => 'Icon');

const entry = {
  trackingNumber: 'VP1',
  transType: 'vudev to vudev',
  amount: '100',
  charge: '15.5',
  income: '0',
  balanceBefore: '1000',
  balanceAfter: '884.5',
  createdAt: '2026-03-07T09:05:00',
};

it.each([
  ['HKD FUND', 'HKD 115.50'],
  ['QATAR LOAD', 'QAR 115.50'],
  ['CREDIT TO BANK', 'PHP 115.50'],
])('names the money of %s by its currency', (transType, total) => {
  render(<ServiceItem item={{ ...entry, transType }} onPress={() => {}} />);
  expect(screen.getByText(total)).toBeOnTheScreen();
});

it.each([
  ['vudev to vudev', '1000', '884.5', 'Send money'],
  ['vudev to vudev', '884.50', '1000', 'Receive money'],
  ['vudev to vudev', '1000', '1000.00', 'Vudev to vudev'],
  ['vudev to vudev', '', '1000', 'Vudev to vudev'],
  ['BILLS PAYMENT', '1000', '900', 'Bills payment'],
])('shows %s from %p to %p as %s', (transType, balanceBefore, balanceAfter, shown) => {
  render(<ServiceItem item={{ ...entry, transType, balanceBefore, balanceAfter }} onPress={() => {}} />);
  expect(screen.getByText(shown)).toBeOnTheScreen();
});
