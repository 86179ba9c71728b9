import { comingSoon, featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';
import type { BuyloadRoutes } from './routes';

export const BuyloadNavigator = featureStack<BuyloadRoutes>(
  comingSoon(
    { title: 'Buy Load' },
    'BuyLoad',
    'Regular',
    'Special',
    'Prepaid',
    'Etisalat',
    'UAE',
    'QATAR',
    'SGD',
    'HKD',
    'Ding',
  ),
);

export const loading = on<object>({}, {});
