import { getTime } from './flightTime';

it.each([
  ['1805', '1935', '18:05', '19:35', '1h30m'],
  ['2350', '0110', '23:50', '01:10', '1h20m'],
  ['0800', '1000', '08:00', '10:00', '2h00m'],
  ['0800', '0805', '08:00', '08:05', '0h5m'],
])('from %s to %s', (from, to, departure, arrival, duration) => {
  const leg = { DepartureTimeStamp: `2023-03-22T${from}`, ArrivalTimeStamp: `2023-03-22T${to}` };
  expect(getTime(leg)).toEqual({ departure, arrival, duration });
});
