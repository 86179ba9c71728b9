import { featureStack, routesOf } from '../../components/stack/featureStack';
import type { BuyloadRoutes } from './routes';

export { loading } from './reducer';

const title = 'Buy Load';

const product = { Picker: '', Summary: 'Summary', Receipt: { bare: 'Complete' } } as const;

export const BuyloadNavigator = featureStack<BuyloadRoutes>({
  BuyLoad: { title, screen: () => import('./components/Buyloads') },

  ...routesOf('Regular', 'Regular', () => import('./products/regular'), product),
  ...routesOf('Special', 'Special', () => import('./products/special'), product),
  ...routesOf('Prepaid', 'Prepaid', () => import('./products/prepaid'), product),
  ...routesOf('Etisalat', 'Etisalat', () => import('./products/etisalat'), product),
  ...routesOf('UAE', 'UAE', () => import('./products/uae'), product),
  ...routesOf('QATAR', 'QATAR', () => import('./products/qatar'), product),
  ...routesOf('SGD', 'SGD', () => import('./products/sgd'), product),
  ...routesOf('HKD', 'HKD', () => import('./products/hkd'), product),

  Ding: { title, screen: () => import('./components/topup/Ding') },
  Provider: { title, screen: () => import('./components/topup/Provider') },
  PlanCodes: { title, screen: () => import('./components/topup/PlanCodes') },
  DingSummary: { title, screen: () => import('./components/topup/DingSummary') },
  DingSuccess: { headerShown: false, screen: () => import('./components/topup/DingSuccess') },
});
