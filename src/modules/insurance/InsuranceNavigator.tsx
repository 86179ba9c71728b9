import { comingSoon, featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';
import type { InsuranceRoutes } from './routes';

export const InsuranceNavigator = featureStack<InsuranceRoutes>(
  comingSoon({ title: 'Insurance' }, 'Insurance', 'MyPoints', 'quotareport'),
);

export const insurance = on<object>({}, {});
