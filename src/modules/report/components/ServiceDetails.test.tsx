import { render, screen } from '@testing-library/react-native';

import { ServiceDetails } from './ServiceDetails';

it('adds the charge to the amount, and tells all other figures as they came', () => {
  const item = {
    trackingNumber: 'VP1',
    transType: 'vudev to vudev',
    amount: '100',
    charge: '15.5',
    income: '0',
    balanceBefore: '1000',
    balanceAfter: '884.5',
    createdAt: '2026-03-07T09:05:00',
  };
  render(<ServiceDetails item={item} onClose={() => {}} />);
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
