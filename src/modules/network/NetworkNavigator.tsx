import { featureStack } from '../../components/stack/featureStack';
import { oneOf } from '../../components/stack/lazyScreen';
import type { NetworkRoutes } from './routes';

export { network } from './reducer';

const title = 'Network';

const mlmIncome = () => import('./reports/mlmIncome');
const myPoints = () => import('./reports/myPoints');

export const NetworkNavigator = featureStack<NetworkRoutes>({
  Network: { title, screen: () => import('./components/Network') },
  RetailerCode: { title: 'RetailerCode', screen: () => import('./components/sharecode/RetailerCode') },
  RetailerCodeDetails: {
    title: 'RetailerCodeDetails',
    screen: () => import('./components/sharecode/CodeDetails'),
  },
  MLMIncome: { title: 'Network * MLM Income', screen: oneOf(mlmIncome, 'MLMIncome') },
  MLMMain: { title: 'MLM Income', screen: oneOf(mlmIncome, 'MLMMain') },
  MyPoints: { title: 'Network * My Points', screen: oneOf(myPoints, 'MyPoints') },
  MyPointsItem: { title: 'My Points', screen: oneOf(myPoints, 'MyPointsItem') },
  QuotaReport: { title, screen: () => import('./components/QuotaReport') },
  NetworkIncome: {
    title: 'Network Income',
    screen: () => import('./components/networkincome/NetworkIncome'),
  },
  NetworkReferrals: {
    title,
    screen: oneOf(() => import('./reports/referrals'), 'NetworkReferrals'),
  },
  Genealogy: { title, screen: () => import('./components/genealogy/Genealogy') },
  SuccessAddMember: { headerShown: false, screen: () => import('./components/genealogy/SuccessAddMember') },
});
