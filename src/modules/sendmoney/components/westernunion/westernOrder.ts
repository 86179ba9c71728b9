import { draft } from '../../../../store/draft';
import { blankInformation } from '../../requests/westernUnion';

export const senderInformation = draft(blankInformation);
export const transferDetails = draft({ amount: '', country: '', transactionReason: '' });
