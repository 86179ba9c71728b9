import barangayNames from './barangays.json';
import { provinces } from './provinces';
import towns from './towns.json';

const city_mun = towns.map(({ id, name, province_code = id.slice(0, 4) }) => ({
  id,
  name,
  province_code,
  region_code: id.slice(0, 2),
}));

/** By the town's code: all its barangays in one text, which loads faster than a list. */
const barangaysOf: Record<string, string | undefined> = barangayNames;

const getBarangayByMun = (city_code = '') =>
  barangaysOf[city_code]?.split('|').map((name) => ({ name, city_code })) ?? [];

/**
 * The places of the Philippines, as `npm run places` collects them. Their codes are texts: "0128" finds a province,
 * "128" none.
 */
export const addressData = {
  provinces,
  city_mun,
  get barangays() {
    const { compare } = new Intl.Collator('en');
    const all = city_mun.flatMap(({ id }) => getBarangayByMun(id));
    return all.sort((one, other) => compare(one.name, other.name));
  },
  getProvincesByRegion: (region?: string) => provinces.filter(({ region_code }) => region_code === region),
  getCityMunByProvince: (province?: string) =>
    city_mun.filter(({ province_code }) => province_code === province),
  getBarangayByMun,
};
