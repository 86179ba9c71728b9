import { AppConfig } from '../../../api/AppConfig';
import { listOf, read, record, rows, text, words } from '../../../api/answers';
import { path } from '../../../api/path';
import type { NamedChoice } from '../../../components/Options/choices';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { publicAnswer } from '../../../store/publicAnswer';
import type { Answer } from '../../../store/request';
import { useRequest } from '../../../store/useRequest';
import type { Coded } from '../records';

// What the reports server lists for the search forms.

export interface City extends NamedChoice {
  airports: Coded[];
}

export const domesticAirports = () =>
  publicAnswer(`${AppConfig.urlreports}/portal/domestic_airports`, (answer): Coded[] => {
    return read(record({ T_DATA: rows({ name: text, code: text }) }), answer).T_DATA;
  });

export const airlinesOf = (market: 'domestic' | 'intl') => () =>
  publicAnswer(`${AppConfig.urlreports}/portal/${market}_airlines`, (answer): Coded[] => {
    // Without a code, it is any airline.
    const { T_DATA } = read(record({ T_DATA: rows({ airline: text, code: words }) }), answer);
    return T_DATA.map(({ airline, code }) => ({ name: airline, code }));
  });

// Some names of the lists are wrong there, and must be asked for as they stand.
const misspelt = 'Idaho)';
const noCountries = ['Israel1', 'Myanmar(Burma)', 'South Carolina)'];

export const countries = () =>
  publicAnswer(`${AppConfig.urlreports}/portal/intl_airports2`, (answer) =>
    read(listOf(text), answer)
      .filter((name) => !noCountries.includes(name))
      .map((name) => (name === misspelt ? 'Idaho' : name)),
  );

export function citiesOf(country: string): Answer<City[]> {
  const name = country === 'Idaho' ? misspelt : country;
  const cities = listOf(record({ City: text, Airports: rows({ Code: text, Airport_Name: text }) }));
  return publicAnswer(AppConfig.urlreports + path`/portal/intl_airports3?country=${name}`, (answer) =>
    read(cities, answer).map(({ City, Airports }) => ({
      name: City === 'Metro Manila City' ? 'Metro Manila' : City,
      airports: Airports.map(({ Code, Airport_Name }) => ({ name: Airport_Name, code: Code })),
    })),
  );
}

/** What a dropdown offers from a list that is fetched when its form opens, and again if that failed. */
export function useList<Row>(fetch: () => Answer<Row[]>) {
  const { ask, reply, isBusy } = useRequest(fetch);
  useOnOpen(ask);
  return { options: reply, isLoading: isBusy, reload: isBusy ? undefined : ask };
}
