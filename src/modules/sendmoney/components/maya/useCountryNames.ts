import { useCountries } from '../../../../flows/clients/useCountries';
import { useStore } from '../../../../store/store';
import { useActions } from '../../requests';

export function useCountryNames() {
  const { FetchWesternCountry } = useActions();
  const lastTime = useStore(({ sendmoney }) => sendmoney.FetchWesternCountryResponse);
  return useCountries(FetchWesternCountry, lastTime).map(({ cname }) => cname);
}
