import { addMoney, centavos, inPesos, moneyText, roundedText } from './money';

it.each([
  [0, '0.00'],
  ['', '0.00'],
  ['.', '0.00'],
  [undefined, '0.00'],
  [999.995, '1,000.00'],
  ['1,234,567.8', '1,234,567.80'],
  ['PHP 1,000.00', '1,000.00'],
  [-1500.5, '-1,500.50'],
  ['N/A', 'N/A'],
])('writes %p as %s', (amount, text) => {
  expect(moneyText(amount)).toBe(text);
});

it('adds and rounds without the error of binary fractions', () => {
  expect(addMoney(0.1, '0.20')).toBe(0.3);
  expect(addMoney('4.35', 1.1, undefined)).toBe(5.45);
  expect(centavos('.')).toBeNaN();
  expect(roundedText('1,499.50')).toBe('1,500');
  expect(inPesos('1000.55', 7.4)).toBe(7404.07);
});
