import { canReturn } from './canReturn';

it.each([
  ['2026-03-22T1935', '2026-03-23T0135', true],
  ['2026-03-22T1935', '2026-03-23T0134', false],
  ['2026-03-22T1935', '2026-03-22T2300', false],
  ['2026-03-31T2350', '2026-04-01T0550', true],
  ['', '2026-03-23T0135', false],
  ['2026-03-22T1935', '', false],
])('landed %s, leaves %s: %s', (landing, departure, expected) => {
  expect(canReturn(landing, departure)).toBe(expected);
});
