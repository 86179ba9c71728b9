import { read, rows } from '../../api/answers';
import { biller as wanted, groupBillers } from './billers';

const biller = (billerCode: string, billerCategory?: string) => ({
  billerCode,
  billerName: billerCode,
  billerCategory,
  transFee: 0,
});

it('puts the categories in their order, and those that are new before them', () => {
  const groups = groupBillers([
    biller('1', 'credit_cards'),
    biller('2'),
    biller('3', 'cable_TV_internet'),
    biller('4', 'loans'),
    biller('5', 'Credit_Cards'),
    biller('6', 'E-Cash'),
    biller('7', 'water'),
    biller('8', 'others'),
    biller('9', 'loans'),
  ]);
  const shown = groups.map(({ category, billers, count }) => [
    category,
    billers.map(({ billerCode }) => billerCode).join(),
    count,
  ]);
  expect(shown).toEqual([
    ['Loans', '4,9', 2],
    ['E-cash', '6', 1],
    ['Water', '7', 1],
    ['Credit cards', '1', 1],
    ['Credit cards', '5', 1],
    ['Cable tv internet', '3', 1],
    ['Others', '2,8', 2],
  ]);
});

it('offers no biller whose fee can’t be read, but those without one', () => {
  const fees = ['x', {}, null, '', undefined, '9.5', 10];
  const billers = read(
    rows(wanted),
    fees.map((transFee) => ({ ...biller('1'), transFee })),
  );
  expect(billers.map(({ transFee }) => transFee)).toEqual(fees.slice(-5));
});
