import type { Carried } from '../../../api/answers';
import { signedWithPassword, signer } from '../../../api/signature';
import { AppConfig } from '../../../AppConfig';
import { deviceId } from '../../../platform/device';

/** The fields by which partners pay out. `collector` tells who collects the cash, as each partner asks for it. */
export const payoutOrder = <Collector extends { idone: Carried }>(
  actionId: string,
  reference_no: Carried,
  collector: Collector,
  transpass: string,
) => ({
  actionId,
  dev_id: deviceId(),
  ip: AppConfig.payoutIp,
  reference_no,
  regcode: signer().regcode,
  transpass,
  ...collector,
  ...signedWithPassword(transpass),
});
