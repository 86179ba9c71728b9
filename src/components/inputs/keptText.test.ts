import { validators } from '../../validators';
import { keptText } from './keptText';

const { amount, mobileNumber } = validators;

// The bar is the caret.
test.each([
  ['0917 555 0101|', mobileNumber, '09175550101|'],
  ['+63 917 555 0101|', mobileNumber, '09175550101|'],
  ['0917 9|5550101', mobileNumber, '09179|5550101'],
  ['1,|500', amount, '1|500'],
  ['12.5|34', amount, '12.5|3'],
])('%s becomes %p %s', (typed, filter, kept) => {
  const { text, caret } = keptText(typed.replace('|', ''), typed.indexOf('|'), filter);
  expect(`${text.slice(0, caret)}|${text.slice(caret)}`).toBe(kept);
});
