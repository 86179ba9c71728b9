import { dayOf } from './cebuana';

it.each([
  ['1990-03-05T00:00:00', '1990-03-05'],
  ['1990-03-05', '1990-03-05'],
  ['1990-03-04T16:00:00.000Z', '1990-03-05'],
  ['03/05/1990', '1990-03-05'],
  ['0000-00-00', ''],
  ['0001-01-01T00:00:00', ''],
  ['0', ''],
  ['unknown', ''],
  [undefined, ''],
])('reads the birth date %s in Manila', (told, day) => {
  expect(dayOf(told)).toBe(day);
});
