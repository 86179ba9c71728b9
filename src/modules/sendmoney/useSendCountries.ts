import { useCountries } from '../../flows/clients/useCountries';
import { useStore } from '../../store/useStore';
import { useActions } from './requests';

export const useSendCountries = () =>
  useCountries(
    useActions().FetchWesternCountry,
    useStore(({ sendmoney }) => sendmoney.FetchWesternCountryResponse),
  );
