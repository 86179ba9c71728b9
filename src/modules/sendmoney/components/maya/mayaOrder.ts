import type { RegisteredId } from '../../../../flows/clients/idRequests';
import { draft } from '../../../../store/draft';

/** What a transfer needs besides the two people. */
export const mayaOrder = draft({
  idType: undefined as RegisteredId | undefined,
  smartmoneynumber: '',
  amount: '',
});
