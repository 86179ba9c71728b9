import { AppConfig } from '../../AppConfig';
import { deviceId } from '../../platform/device';

/** What a free account asks for. All of it is sent, in this order, but for the password's second time. */
export const blankAccount = {
  username: '',
  password: '',
  confirmPassword: '',
  firstName: '',
  lastName: '',
  middleName: '',
  emailAddress: '',
  mobileNumber: '',
  transPass: '',
};

export type FreeAccount = typeof blankAccount;

export const retailerRegistration = ({ confirmPassword: _, ...entered }: FreeAccount) => ({
  ...entered,
  username: entered.username.trim(),
  middleName: entered.middleName || 'N/A',
  companyGroup: 'QRX',
  platform: AppConfig.platform,
  actionId: 'user/register',
  device_id: deviceId(),
});
