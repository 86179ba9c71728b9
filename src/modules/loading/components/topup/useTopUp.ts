import { shown, type Carried } from '../../../../api/answers';
import { useParams } from '../../../../navigation/useParams';
import type { TopUp } from '../../plans';

/** What was chosen on the way to this screen. */
export function useTopUp(): TopUp {
  return { ...nothing, ...useParams<TopUp>() };
}

/** "AED 12", as the server has it. */
export const sum = (currency: Carried, value: Carried) => `${shown(currency)} ${shown(value)}`.trim();

const nothing: TopUp = {
  flag: '',
  countryName: '',
  provider: '',
  number: '',
  operator: { Name: '', ProviderCode: '' },
  plancode: {
    SkuCode: '',
    name: '',
    Benefits: [],
    Maximum: { SendValue: '' },
  },
  active: { title: '', id: '' },
};
