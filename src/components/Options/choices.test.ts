import { withoutDiallingCode } from './choices';

const [emirates, italy] = [
  { cca2: 'AE', idd: { root: '+971' } },
  { cca2: 'IT', idd: { root: '+39' } },
];

it.each([
  [emirates, ['050 123 4567', '+971 (0)50 123 4567', '00971501234567', '501234567'], '501234567'],
  [italy, ['06 1234 5678', '+39 06 1234 5678'], '0612345678'],
])('takes a number of %j as it is called from abroad', (country, written, number) => {
  expect(written.map(withoutDiallingCode(country))).toEqual(written.map(() => number));
});
