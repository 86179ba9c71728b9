import { planTabs, sellable } from './plans';

it('sells loads whose code and name agree, the cheapest first', () => {
  const rows = [
    ['SMART100', 'SMART', '100'],
    ['SMART20', 'SMART', '20'],
    ['SMART50', 'GLOBE', '50'],
    ['SUN5', 'SUN PREPAID', 5],
    ['PLDT20', 'PLDT', '20.00'],
  ] as const;
  const plans = sellable(rows.map(([plancode, telcoName, amount]) => ({ plancode, telcoName, amount })));
  expect(plans.map(({ plancode }) => plancode)).toEqual(['SUN5', 'SMART20', 'PLDT20', 'SMART100']);
});

it('ranks the tabs of a list, the unknown ones first', () => {
  const cards = ['OTHERS', 'GAMES', 'TV', 'CALLS', 'GAMES'].map((kind) => ({ kind }));
  const titles = (ranking?: string[]) => planTabs(cards, 'kind', ranking).map(({ category }) => category);
  expect(titles(['GAMES', 'CALLS', 'OTHERS'])).toEqual(['TV', 'GAMES', 'CALLS', 'OTHERS']);
  expect(titles()).toEqual(['OTHERS', 'GAMES', 'TV', 'CALLS']);
});
