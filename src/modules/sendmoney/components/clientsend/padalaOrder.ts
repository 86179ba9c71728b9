import type { IdType } from '../../../../flows/clients/idRequests';
import { draft } from '../../../../store/draft';

/** What a padala needs besides the two people, until it is sent. */
export const padalaOrder = draft({
  idType: undefined as IdType | undefined,
  idNumber: '',
  amount: '',
  transpass: '',
});
