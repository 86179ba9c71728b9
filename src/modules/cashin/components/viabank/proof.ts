import type { PickedPicture } from '../../../../platform/pickPicture';
import { draft } from '../../../../store/draft';

/** What a member shows of a deposit. It stays on a look back at the account, until it is filed. */
export const proof = draft({
  refno: '',
  amount: '',
  date: undefined as Date | undefined,
  time: undefined as Date | undefined,
  slip: undefined as PickedPicture | undefined,
  transpass: '',
});
