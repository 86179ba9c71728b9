import { manilaTime } from '../../manila';
import { arrangeQuota } from './quota';

const rows = [
  { trackingno: 'b', createdat: '2026-03-05 10:00:00' },
  { trackingno: 'a', createdat: '2026-03-04 23:59:59' },
  { trackingno: 'none' },
  { trackingno: 'c', createdat: '2026-03-05 10:00:00' },
];
const order = (view: Parameters<typeof arrangeQuota>[1]) =>
  arrangeQuota(rows, view).map(({ trackingno }) => trackingno);

it('orders quota records both ways, and leaves those of one moment as they came', () => {
  expect(order({ isNewestFirst: false })).toEqual(['a', 'b', 'c', 'none']);
  expect(order({ isNewestFirst: true })).toEqual(['none', 'b', 'c', 'a']);
});

it('shows one day as Manila has it', () => {
  expect(order({ day: manilaTime('2026-03-05T00:00:00'), isNewestFirst: false })).toEqual(['b', 'c']);
});
