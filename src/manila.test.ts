import { manila, notPast } from './manila';

it.each([
  ['2026-03-04T16:00:00.000Z', undefined, '2026-03-05 00:00'],
  ['2026-03-05T01:30:00+01:00', undefined, '2026-03-05 08:30'],
  ['2026-03-05 10:00:00', undefined, '2026-03-05 10:00'],
  ['05/03/2026', 'DD/MM/YYYY', '2026-03-05 00:00'],
  ['March 5, 2026 10:00 AM', undefined, '2026-03-05 10:00'],
  [new Date('2026-03-04T23:00:00Z'), undefined, '2026-03-05 07:00'],
])('reads %s as Manila does', (moment, format, shown) => {
  expect(manila(moment, format).format('YYYY-MM-DD HH:mm')).toBe(shown);
});

it('lets a day pass at midnight in Manila', () => {
  jest.useFakeTimers({ now: new Date('2026-03-04T15:59:00Z') });
  const day = new Date('2026-03-04T04:00:00Z');
  expect(notPast(day)).toBe(false);
  jest.setSystemTime(new Date('2026-03-04T16:00:00Z'));
  expect(notPast(day)).toBe('This day has passed.');
});
