import type { RequestState } from '../../store/reducers';
import type { Answer } from '../../store/request';
import type { CountryRows } from './countries';
import { useChoices } from '../useChoices';

/** The countries that remittances know, by their names, and the codes that go with these. */
export function useCountries(fetch: () => Answer<CountryRows>, held: RequestState<CountryRows>) {
  const { options: countries, ...list } = useChoices(fetch, ({ data }) => data.T_DATA, held);
  return {
    countries: { ...list, options: countries.map(({ cname }) => String(cname)) },
    codeOf: (name: string) => countries.find(({ cname }) => String(cname) === name)?.iso_code,
  };
}
