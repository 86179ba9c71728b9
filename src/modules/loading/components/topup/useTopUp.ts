import { useParams } from '../../../../navigation/useParams';
import type { TopUp } from '../../requests/topUp';

/** What was chosen on the way to this screen. */
export function useTopUp(): TopUp {
  return { ...nothing, ...useParams<TopUp>() };
}

const nothing: TopUp = {
  flag: '',
  countryName: '',
  provider: '',
  number: '',
  operator: { Name: '', ProviderCode: '' },
  plancode: {
    SkuCode: '',
    Benefits: [],
    Maximum: { SendValue: '', SendCurrencyIso: '', ReceiveValue: '', ReceiveCurrencyIso: '' },
  },
  active: { title: '', id: '' },
};
