import { signedWithPair, signer } from '../../../api/signature';
import { deviceId } from '../../../platform/device';

/** The request for the plans of a product, by the word that the server has for it. */
export function planList(product: string) {
  return {
    regcode: signer().regcode,
    dev_id: deviceId(),
    actionId: `qrx_tarvo_api/availablePlancode/${product}`,
    ...signedWithPair(),
  };
}
