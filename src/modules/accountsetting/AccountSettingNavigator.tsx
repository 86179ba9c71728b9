import { featureStack } from '../../components/stack/featureStack';
import type { AccountSettingRoutes } from './routes';

export { accountsetting } from './reducer';

const title = 'Account Setting';

export const AccountSettingNavigator = featureStack<AccountSettingRoutes>({
  AccountSetting: { title, screen: () => import('./components/AccountSetting') },
  ChangeEmail: { title, screen: () => import('./components/ChangeEmail') },
  ChangeMobile: { title, screen: () => import('./components/ChangeMobile') },
  ChangeTranspass: { title, screen: () => import('./components/ChangeTranspass') },
  ChangeLoginpass: { title, screen: () => import('./components/ChangeLoginpass') },
});
