import { comingSoon, featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';
import type { NetworkRoutes } from './routes';

export const NetworkNavigator = featureStack<NetworkRoutes>(
  comingSoon({ title: 'Network' }, 'Network', 'MyPoints', 'MLMIncome', 'Genealogy', 'QuotaReport'),
);

export const network = on<object>({}, {});
