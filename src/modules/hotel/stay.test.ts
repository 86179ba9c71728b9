import { nightsBetween, stayPrice } from './stay';

const search = {
  session: '',
  regcode: '',
  property_location: '',
  occupancy_count: 1,
  checkIn: new Date(),
  checkOut: new Date(),
  adult: 1,
  children: 0,
  totalDays: 2,
};

it('counts a stay by its nights, whatever the hour', () => {
  const nights = (checkIn: string, checkOut: string) => nightsBetween(new Date(checkIn), new Date(checkOut));
  expect(nights('2026-02-01T14:00', '2026-02-04T09:00')).toBe(3);
  expect(nights('2026-02-01T09:00', '2026-02-04T14:00')).toBe(3);
  expect(nights('2026-02-01T09:00', '2026-02-01T14:00')).toBe(1);
});

it('charges whole pesos for each night', () => {
  const rooms = [1500, '999.99', '1,500/night'].map((room_price) => ({ room_price }));
  expect(stayPrice(rooms, search)).toBe(7998);
  expect(stayPrice([], search)).toBe(0);
});
