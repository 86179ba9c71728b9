import { addressData } from './addressData';
import { zipCodes } from './zipCodes';

const { provinces, city_mun, barangays } = addressData;
const { getProvincesByRegion, getCityMunByProvince, getBarangayByMun } = addressData;
const names = (rows: { name: string }[]) => rows.map(({ name }) => name);

it('lists every town and barangay once, each under a province', () => {
  expect([provinces, city_mun, barangays].map(({ length }) => length)).toEqual([87, 1655, 42_011]);
  expect(new Set(city_mun.map(({ id }) => id)).size).toBe(city_mun.length);
  const codes = provinces.map(({ id }) => id);
  expect(city_mun.filter(({ province_code }) => !codes.includes(province_code))).toEqual([]);
});

it('names places as the network does', () => {
  const town = (id: string) => city_mun.find((each) => each.id === id);
  expect(town('099701')).toEqual({
    id: '099701',
    name: 'CITY OF ISABELA',
    province_code: '1507',
    region_code: '09',
  });
  expect(town('129804')).toMatchObject({ name: 'COTABATO CITY', province_code: '1538', region_code: '12' });
  const named = {
    '013314': 'CITY OF SAN FERNANDO (Capital)',
    '035416': 'CITY OF SAN FERNANDO (Capital)',
    '072218': 'COMPOSTELA',
    '118201': 'COMPOSTELA',
    '133902': 'BINONDO',
    '133908': 'ERMITA',
    '133909': 'INTRAMUROS',
    '133910': 'MALATE',
    '137401': 'CITY OF MANDALUYONG',
    '137501': 'CALOOCAN CITY',
    '137602': 'CITY OF MAKATI',
  };
  expect(Object.keys(named).map((id) => town(id)?.name)).toEqual(Object.values(named));
  const written = [
    'ALFONSO LISTA (POTIA)',
    'BACOLOD CITY (Capital)',
    'CALBAYOG CITY',
    'CITY OF BIÑAN',
    'CITY OF BISLIG',
    'CITY OF MALOLOS (Capital)',
    'DOÑA REMEDIOS TRINIDAD',
    'DONSOL',
  ];
  expect(names(city_mun).filter((name) => written.includes(name))).toEqual(written);
  expect(names(city_mun).filter((name) => name === 'BURGOS' || name === 'CARMEN')).toHaveLength(12);
});

it('leads from a region to its provinces, their towns and barangays', () => {
  expect(names(getProvincesByRegion('13'))).toEqual([
    'CITY OF MANILA',
    'NCR, CITY OF MANILA, FIRST DISTRICT',
    'NCR, FOURTH DISTRICT',
    'NCR, SECOND DISTRICT',
    'NCR, THIRD DISTRICT',
  ]);
  expect(getProvincesByRegion('11')[0]?.name).toBe('Davao de Oro');
  expect(getCityMunByProvince('1339')).toHaveLength(14);
  expect(getCityMunByProvince('1339')[0]?.name).toBe('BINONDO');
  expect(getCityMunByProvince('1182')[0]?.id).toBe('118201');
  expect(names(getCityMunByProvince('1507'))).toContain('CITY OF ISABELA');
  expect(names(getCityMunByProvince('1538'))).toContain('COTABATO CITY');
  for (const code of ['0997', '128', '', undefined]) expect(getCityMunByProvince(code)).toEqual([]);
  expect(getBarangayByMun()).toEqual([]);
});

it.each([
  ['137501', ['Barangay 169', 'Barangay 17', 'Barangay 170']],
  ['129804', ['Poblacion IV', 'Poblacion IX', 'Poblacion V']],
])('keeps the barangays of %s in the order of their letters', (town, wanted) => {
  const all = names(getBarangayByMun(town));
  const start = all.indexOf(wanted[0] ?? '');
  expect(all.slice(start, start + 3)).toEqual(wanted);
});

it.each([
  ['BACOLOD CITY (Capital)', '5201'],
  ['BINONDO', '1006'],
  ['BUGUEY', '3511'],
  ['Buguey', null],
  ['CALBAYOG CITY', '4033'],
  ['CARMEN', '6005'],
  ['CAWAYAN', null],
  ['CITY OF MAKATI', null],
  ['CITY OF MALOLOS (Capital)', '3000'],
  ['CITY OF MANDALUYONG', '2405'],
  ['CITY OF SAN FERNANDO (Capital)', '2000'],
  ['COTABATO CITY', '4435'],
  ['DUEÑAS', '5038'],
  ['ERMITA', null],
  ['San Isidro', '1113'],
  ['', null],
])('guesses the zip code of "%s"', (town, code) => {
  expect(zipCodes.reverse(town)).toBe(code);
});

it('finds what a zip code serves', () => {
  expect(zipCodes.find('0400')).toBe("Int'l Correspondence School");
  expect(zipCodes.find('400')).toBeNull();
  expect(zipCodes.find('1101')).toHaveLength(10);
  expect(zipCodes.find('4504')).toEqual(['Ligao', 'Oas']);
  expect(zipCodes.find('6710')).toBe('Calbayog City');
  expect(zipCodes.find('1860')).toBe('RODRIGUEZ (MONTALBAN)');
});
