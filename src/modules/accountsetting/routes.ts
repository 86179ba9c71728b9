import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

export interface AccountSettingRoutes {
  AccountSetting: Plain;
  ChangeEmail: Plain;
  ChangeMobile: Plain;
  ChangeTranspass: Plain;
  ChangeLoginpass: Plain;
}

export const { to, navigate } = within('AccountSettingNavigator');
