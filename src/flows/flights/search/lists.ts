import { carried, id, listOf, read, record, rows, shown, text, type Id } from '../../../api/answers';
import { path } from '../../../api/path';
import { AppConfig } from '../../../AppConfig';
import type { NamedChoice } from '../../../components/Options/choices';
import { publicAnswer } from '../../../store/publicAnswer';
import type { Answer } from '../../../store/request';
import type { Coded } from '../records';

// What the reports server lists for the search forms.

export interface Country extends Coded {
  code: Id;
}

export interface City extends NamedChoice {
  airports: Coded[];
}

export const domesticAirports = () =>
  publicAnswer(`${AppConfig.urlreports}/portal/domestic_airports`, (answer): Coded[] => {
    const airports = read(record({ T_DATA: rows({ name: text, code: id }) }), answer).T_DATA;
    const isShared = (name?: string) => airports.filter((airport) => airport.name === name).length > 1;
    return airports.map(({ name, code }) => ({ name: isShared(name) ? `${name} (${code})` : name, code }));
  });

export const airlinesOf = (market: 'domestic' | 'intl') => () =>
  publicAnswer(`${AppConfig.urlreports}/portal/${market}_airlines`, (answer): Coded[] => {
    // Without a code, it is any airline.
    const { T_DATA } = read(record({ T_DATA: rows({ airline: text, code: carried }) }), answer);
    return T_DATA.map(({ airline, code }) => ({ name: airline, code }));
  });

const noCountries = ['Israel1', 'Myanmar(Burma)', 'South Carolina)'];

/** Some names of the list are wrong there, and must be asked for as they stand. */
export const countries = () =>
  publicAnswer(`${AppConfig.urlreports}/portal/intl_airports2`, (answer): Country[] =>
    read(listOf(id), answer)
      .map((code) => ({ name: shown(code).replace('Idaho)', 'Idaho'), code }))
      .filter(({ name }) => !noCountries.includes(name)),
  );

export function citiesOf({ code }: Country): Answer<City[]> {
  const cities = listOf(record({ City: text, Airports: rows({ Code: id, Airport_Name: text }) }));
  return publicAnswer(AppConfig.urlreports + path`/portal/intl_airports3?country=${code}`, (answer) =>
    read(cities, answer).map(({ City, Airports }) => ({
      name: City === 'Metro Manila City' ? 'Metro Manila' : City,
      airports: Airports.map(({ Code, Airport_Name }) => ({ name: Airport_Name, code: Code })),
    })),
  );
}
