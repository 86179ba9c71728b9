import { comingSoon, featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';
import type { RemittanceRoutes } from './routes';

export const RemittanceNavigator = featureStack<RemittanceRoutes>(
  comingSoon(
    { title: 'Remittance' },
    'Remittance',
    'VelmoraPayPadalaPayout',
    'TarvoCashOut',
    'Cebuana',
    'IRemit',
  ),
);

export const remittance = on<object>({}, {});
