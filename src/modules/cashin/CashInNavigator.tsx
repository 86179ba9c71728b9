import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const CashInNavigator = featureStack({
  CashIn: { title: 'Cash In', screen: () => import('../../components/ComingSoon') },
});

export const cashin = on<object>({}, {});
