import { render, screen } from '@testing-library/react-native';

import { currenciesOf } from '../entry';
import { ServiceDetails } from './ServiceDetails';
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

it('names money by the wallet that has changed, and else by the type', () => {
  const wallets = [
    { name: 'Wallet', balance: 70 },
    { name: 'AED', balance: '0.00' },
    { name: 'HKD', balance: 0 },
  ];
  const history = [
    ['SGD LOAD', '98', '70', 'PHP'],
    ['UAE LOAD', '12', '0', 'AED'],
    ['TOP-UP', '24', '12', 'AED'],
    ['BILLS PAYMENT', '100', '98', 'PHP'],
    ['QATAR LOAD', '', '', 'QAR'],
    ['TOP-UP', '5', '4', 'PHP'],
  ] as const;
  const entries = history.map(([transType, balanceBefore, balanceAfter]) => ({
    ...entry,
    ...{ transType, balanceBefore, balanceAfter },
  }));
  expect(currenciesOf(entries, wallets)).toEqual(history.map(([, , , currency]) => currency));
});

it.each([
  ['vudev to vudev', '1000', '884.5', 'Send money'],
  ['vudev to vudev', '884.50', '1000', 'Receive money'],
  ['vudev to vudev', '1000', '1000.00', 'Vudev to vudev'],
  ['vudev to vudev', '', '1000', 'Vudev to vudev'],
  ['BILLS PAYMENT', '1000', '900', 'Bills payment'],
])('shows %s from %p to %p as %s', (transType, balanceBefore, balanceAfter, shown) => {
  render(
    <ServiceItem
      item={{ ...entry, transType, balanceBefore, balanceAfter }}
      currency="PHP"
      onPress={() => {}}
    />,
  );
  expect(screen.getByText(shown)).toBeOnTheScreen();
});

it('adds the charge to the amount, and tells all other figures as they came', () => {
  render(<ServiceDetails item={entry} onClose={() => {}} />);
  const texts = screen.getAllByText(/./).map(({ props }) => props.children);
  expect(texts.slice(0, 18)).toEqual([
    ...['Tracking Number', 'VP1'],
    ...['Transaction Type', 'vudev to vudev'],
    ...['Date & Time', '2026-03-07 09:05:00 AM'],
    ...['Amount', '100'],
    ...['Charge', '15.5'],
    ...['Income', '0'],
    ...['Total Amount', '115.50'],
    ...['Balance Before', '1000'],
    ...['Balance After', '884.5'],
  ]);
});
