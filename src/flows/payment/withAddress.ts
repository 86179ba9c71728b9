import { ipAddress } from '../../platform/device';

/** The fields with the device's address, which the screens don't look up. */
export const withAddress =
  <Fields extends object>(name: 'ip' | 'ip_address') =>
  async (fields: Fields) => ({ ...fields, [name]: await ipAddress() });
