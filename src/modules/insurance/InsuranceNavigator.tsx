import { featureStack } from '../../components/stack/featureStack';
import { oneOf } from '../../components/stack/lazyScreen';
import type { InsuranceRoutes } from './routes';

export { insurance } from './reducer';

const title = 'Prepaid Health Insurance';

const fpg = () => import('./insurers/fpg');
const malayan = () => import('./insurers/malayan');
const maxiCare = () => import('./insurers/maxiCare');

export const InsuranceNavigator = featureStack<InsuranceRoutes>({
  Insurance: { title: 'Insurance', screen: () => import('./components/Insurance') },

  FPGPAI: { title, screen: oneOf(fpg, 'Offers') },
  FPGDetails: { title, screen: () => import('./components/FPGDetails') },
  FPGSummary: { title, screen: oneOf(fpg, 'Summary') },
  FPGPending: { title: 'Transaction Details', screen: oneOf(fpg, 'Pending') },
  CoveragePage: { title, screen: oneOf(fpg, 'Coverages') },

  Malayan: { title, screen: oneOf(malayan, 'Offers') },
  'Personal Accident': { title, screen: oneOf(malayan, 'Offers') },
  MalayanDetails: { title, screen: () => import('./components/MalayanDetails') },
  MalayanSummary: { title, screen: oneOf(malayan, 'Summary') },
  MalayanPending: { title, screen: oneOf(malayan, 'Pending') },

  MaxiCare: { title, screen: oneOf(maxiCare, 'Offers') },
  MaxiCareDetails: { title, screen: () => import('./components/MaxiCareDetails') },
  MaxiCareSummary: { title, screen: oneOf(maxiCare, 'Summary') },
  MaxiCarePending: { title, screen: oneOf(maxiCare, 'Pending') },
});
