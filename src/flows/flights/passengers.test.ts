import { baggageChoices, hasAgeOf, passengersOf } from './passengers';

it('books seniors alone, or else adults, children and infants', () => {
  const labels = (...counts: [number, number, number, number]) => {
    const [adult, children, infant, senior] = counts;
    return passengersOf({ adult, children, infant, senior }).map(({ kind, number }) => kind.pass + number);
  };
  expect(labels(2, 1, 1, 0)).toEqual(['Adult #1', 'Adult #2', 'Children #1', 'Infant #1']);
  expect(labels(2, 0, 0, 2)).toEqual(['Senior #1', 'Senior #2']);
});

describe('an age counts from the birthday', () => {
  const [adult, child, infant] = passengersOf({ adult: 1, children: 1, infant: 1, senior: 0 });
  const [senior] = passengersOf({ adult: 1, children: 0, infant: 0, senior: 1 });
  const today = new Date(Date.UTC(2026, 2, 1));
  it.each([
    ['adult', adult, [2014, 3, 1], true],
    ['adult', adult, [2014, 3, 2], false],
    ['child', child, [2014, 3, 1], false],
    ['child', child, [2014, 3, 2], true],
    ['child', child, [2024, 3, 1], true],
    ['child', child, [2024, 3, 2], false],
    ['infant', infant, [2024, 3, 1], false],
    ['infant', infant, [2024, 3, 2], true],
    ['infant', infant, [2026, 3, 1], true],
    ['infant', infant, [2026, 3, 2], false],
    ['senior', senior, [1966, 3, 1], true],
    ['senior', senior, [1966, 3, 2], false],
    ['leap day adult', adult, [2014, 2, 28], true],
  ] as const)('%s', (_, passenger, [year, month, day], isRight) => {
    expect(passenger && hasAgeOf(passenger.kind, new Date(Date.UTC(year, month - 1, day)), today)).toBe(
      isRight,
    );
  });
});

it('offers baggage by its place in the list', () => {
  expect(baggageChoices(['0;0', 'No baggage', '15;500', '18;soon', '19', '20;950.50'])).toEqual([
    { place: 1, name: 'No baggage' },
    { place: 2, name: '15kg = P500', price: '500' },
    { place: 5, name: '20kg = P950.50', price: '950.50' },
  ]);
  expect(baggageChoices([])).toEqual([]);
});
