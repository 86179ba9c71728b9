import { validators } from '../../validators';
import { keptText } from './keptText';

const { amount, mobileNumber } = validators;

// The bar is the caret.
test.each([
  ['0917 555 0101|', { filter: mobileNumber, maxLength: 11 }, '09175550101|'],
  ['+63 917 555 0101|', { filter: mobileNumber, maxLength: 11 }, '09175550101|'],
  ['0917 9|5550101', { filter: mobileNumber, maxLength: 11 }, '0917|5550101'],
  ['1,|500', { filter: amount }, '1|500'],
  ['12.5|34', { filter: amount }, '12.5|3'],
  ['abcXYZ|def', { maxLength: 8 }, 'abcXY|def'],
  ['a|longer than allowed', { maxLength: 4 }, '|longer than allowed'],
])('%s becomes %p %s', (typed, limits, kept) => {
  const { text, caret } = keptText(typed.replace('|', ''), typed.indexOf('|'), limits);
  expect(`${text.slice(0, caret)}|${text.slice(caret)}`).toBe(kept);
});
