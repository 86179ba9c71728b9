/*
 * Checks the clock text and the duration for pairs of stamps; the second pair passes midnight
 * though both stamps bear one date.
 */
import { clockTime, flightTime } from './flightTime';

it.each([
  ['1805', '1935', '18:05', '1h30m'],
  ['2350', '0110', '23:50', '1h20m'],
  ['0800', '1000', '08:00', '2h00m'],
  ['0800', '0805', '08:00', '0h5m'],
])('from %s to %s', (from, to, departure, duration) => {
  const stamps = [`2023-03-22T${from}`, `2023-03-22T${to}`] as const;
  expect(clockTime(stamps[0])).toBe(departure);
  expect(flightTime(...stamps)).toBe(duration);
});
