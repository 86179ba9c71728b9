import type { Plain } from '../../navigation/routes';

export interface AccountSettingRoutes {
  AccountSetting: Plain;
  ChangeEmail: Plain;
  ChangeMobile: Plain;
  ChangeTranspass: Plain;
  ChangeLoginpass: Plain;
}
