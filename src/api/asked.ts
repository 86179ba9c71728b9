import { deviceId } from '../platform/device';
import { signer } from './signature';

/** What most server actions want first: which one it is, and who asks from where. */
export const asked = (actionId: string) => ({ actionId, dev_id: deviceId(), regcode: signer().regcode });
