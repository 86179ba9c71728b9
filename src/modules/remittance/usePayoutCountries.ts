import { useCountries } from '../../flows/clients/useCountries';
import { useStore } from '../../store/useStore';
import { useActions } from './requests';

export const usePayoutCountries = () =>
  useCountries(
    useActions().FetchWesternCountry,
    useStore(({ remittance }) => remittance.FetchWesternCountryResponse),
  );
