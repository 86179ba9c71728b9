import { signedWithPair, type Signer } from '../../../api/signature';
import { deviceId } from '../../../platform/device';

/** The request for the plans of a product, by the word that the server has for it. */
export function planList({ regcode, session }: Signer, product: string) {
  return {
    regcode,
    dev_id: deviceId(),
    actionId: `qrx_tarvo_api/availablePlancode/${product}`,
    ...signedWithPair({ regcode, session }),
  };
}
