import { clientDraft } from '../../../../flows/clients/clientDraft';
import type { IdType } from '../../../../flows/clients/idRequests';

/** What a padala needs besides the two people, until it is sent. */
export const padalaOrder = clientDraft({
  Sender: { idType: undefined as IdType | undefined, idNumber: '' },
  Beneficiary: {},
  both: { amount: '', transpass: '' },
});
