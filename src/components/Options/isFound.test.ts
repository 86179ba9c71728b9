import { countries } from '../../countries';
import { addressData } from '../../modules/kyc/places/addressData';
import { choiceName, type Choice } from './choices';
import { isFound } from './isFound';

const { provinces, city_mun } = addressData;

it.each<[search: string, options: readonly Choice[], found: string]>([
  ['makati city', city_mun, 'CITY OF MAKATI'],
  ['Paranaque', city_mun, 'CITY OF PARAÑAQUE'],
  ['sta. rosa', city_mun, 'CITY OF SANTA ROSA'],
  ['metro manila', provinces, 'NCR, FOURTH DISTRICT'],
  ['makati', provinces, 'NCR, FOURTH DISTRICT'],
  ['Filipino', countries, 'Philippines'],
  ['philippines', ['PHILIPPINES'], 'PHILIPPINES'],
])('finds by "%s" what people mean', (search, options, found) => {
  const names = options.filter((option) => isFound(option, search)).map(choiceName);
  expect(names).toContain(found);
  expect(names.length).toBeLessThan(6);
});

it('finds all by nothing, and nothing by a word that no name has', () => {
  expect(isFound('CEBU', '')).toBe(true);
  expect(isFound('CEBU', 'cebu island')).toBe(false);
});
