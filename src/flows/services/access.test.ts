import { AccessLevel } from './access';

const flags = {
  vudev_cebuana_send: 1,
  cebuana_domestic_payout: 0,
  western_union_payout: true,
  gcash_send: '0',
  paymaya_send: '',
  fund_request: null,
};

it.each<[label: Parameters<typeof AccessLevel>[0], category: string | undefined, answer?: boolean]>([
  // The same label, told apart by the category.
  ['Cebuana', 'Send Money', true],
  ['Cebuana', 'Remittance', false],
  ['Western Union', undefined, true],
  ['Western Union', 'Remittance', true],
  // What counts as an answer of the server's.
  ['GCash', undefined, true],
  ['PayMaya', undefined, false],
  ['Regular Load', undefined, false],
  // Open to everyone, whatever the flags say.
  ['Online Banking', 'Cash In', false],
  ['Dragonpay', 'Cash In', true],
  ['Tarvo Cash-Out', 'Remittance', true],
  // Nothing is looked up in the other table.
  ['Regular Load', 'Remittance', undefined],
  ['Hotel', undefined, undefined],
])('answers for %s of %s: %s', (label, category, answer) => {
  expect(AccessLevel(label, flags, category)).toBe(answer);
});
