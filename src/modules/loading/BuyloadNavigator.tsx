import type { ComponentType } from 'react';

import { featureStack, type FeatureRoute } from '../../components/stack/featureStack';
import { oneOf } from '../../components/stack/lazyScreen';
import type { BuyloadRoutes } from './routes';

export { loading } from './reducer';

const title = 'Buy Load';

export const BuyloadNavigator = featureStack<BuyloadRoutes>({
  BuyLoad: { title, screen: () => import('./components/Buyloads') },

  ...product('Regular', () => import('./products/regular')),
  ...product('Special', () => import('./products/special')),
  ...product('Prepaid', () => import('./products/prepaid')),
  ...product('Etisalat', () => import('./products/etisalat')),
  ...product('UAE', () => import('./products/uae')),
  ...product('QATAR', () => import('./products/qatar')),
  ...product('SGD', () => import('./products/sgd')),
  ...product('HKD', () => import('./products/hkd')),

  Ding: { title, screen: () => import('./components/topup/Ding') },
  Provider: { title, screen: () => import('./components/topup/Provider') },
  PlanCodes: { title, screen: () => import('./components/topup/PlanCodes') },
  DingSummary: { title, screen: () => import('./components/topup/DingSummary') },
  DingSuccess: { headerShown: false, screen: () => import('./components/topup/DingSuccess') },
});

type ProductScreens = Record<'Picker' | 'Summary' | 'Receipt', ComponentType>;

/** The routes of a product: its plans, the summary of a purchase, and the receipt. */
function product<Name extends string>(
  name: Name,
  load: () => Promise<ProductScreens>,
): Record<Name | `${Name}Summary` | `${Name}Complete`, FeatureRoute>;
function product(name: string, load: () => Promise<ProductScreens>) {
  return {
    [name]: { title: name, screen: oneOf(load, 'Picker') },
    [`${name}Summary`]: { title: name, screen: oneOf(load, 'Summary') },
    [`${name}Complete`]: { headerShown: false, screen: oneOf(load, 'Receipt') },
  };
}
