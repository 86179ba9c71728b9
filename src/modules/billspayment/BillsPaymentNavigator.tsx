import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const BillsPaymentNavigator = featureStack({
  Bills: { title: 'Bills Payment', screen: () => import('../../components/ComingSoon') },
});

export const bills = on<object>({}, {});
