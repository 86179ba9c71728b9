import { featureStack } from '../../components/stack/featureStack';
import type { NetworkRoutes } from './routes';

export { network } from './reducer';

const title = 'Network';

export const NetworkNavigator = featureStack<NetworkRoutes>({
  Network: { title, screen: () => import('./components/Network') },
  RetailerCode: { title: 'RetailerCode', screen: () => import('./components/sharecode/RetailerCode') },
  RetailerCodeDetails: {
    title: 'RetailerCodeDetails',
    screen: () => import('./components/sharecode/CodeDetails'),
  },
  MLMIncome: { title: 'Network * MLM Income', screen: mlmIncome('MLMIncome') },
  MLMMain: { title: 'MLM Income', screen: mlmIncome('MLMMain') },
  MyPoints: { title: 'Network * My Points', screen: myPoints('MyPoints') },
  MyPointsItem: { title: 'My Points', screen: myPoints('MyPointsItem') },
  QuotaReport: { title, screen: () => import('./components/QuotaReport') },
  NetworkIncome: {
    title: 'Network Income',
    screen: () => import('./components/networkincome/NetworkIncome'),
  },
  NetworkReferrals: {
    title,
    screen: async () => ({ default: (await import('./reports/referrals')).NetworkReferrals }),
  },
  Genealogy: { title, screen: () => import('./components/genealogy/Genealogy') },
  SuccessAddMember: { headerShown: false, screen: () => import('./components/genealogy/SuccessAddMember') },
});

function mlmIncome(name: keyof typeof import('./reports/mlmIncome')) {
  return async () => ({ default: (await import('./reports/mlmIncome'))[name] });
}

function myPoints(name: keyof typeof import('./reports/myPoints')) {
  return async () => ({ default: (await import('./reports/myPoints'))[name] });
}
