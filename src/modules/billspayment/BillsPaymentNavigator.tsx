import { featureStack } from '../../components/stack/featureStack';
import type { BillsPaymentRoutes } from './routes';

export { bills } from './reducer';

export const BillsPaymentNavigator = featureStack<BillsPaymentRoutes>({
  Bills: { title: 'Bills Payment', screen: () => import('./components/Services') },
  Recent: { title: 'Recent Bills Payment', screen: () => import('./components/RecentScreen') },
  SaveBillers: { title: 'Save Billers', screen: () => import('./components/SaveBillersScreen') },
  BillerList: { screen: () => import('./components/BillerList') },
  InputDetails: { screen: () => import('./components/InputDetails') },
  Summary: { screen: () => import('./components/Summary') },
  Success: { headerShown: false, screen: () => import('./components/Success') },
});
