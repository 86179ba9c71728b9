import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const RemittanceNavigator = featureStack({
  Remittance: { title: 'Remittance', screen: () => import('../../components/ComingSoon') },
});

export const remittance = on<object>({}, {});
