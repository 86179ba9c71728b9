import { comingSoon, featureStack } from '../../navigation/featureStack';
import type { BillsPaymentRoutes } from './routes';

export { bills } from './reducer';

export const BillsPaymentNavigator = featureStack<BillsPaymentRoutes>(
  comingSoon({ title: 'Bills Payment' }, 'Bills', 'InputDetails'),
);
