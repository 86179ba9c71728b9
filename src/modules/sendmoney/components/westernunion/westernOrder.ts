import { draft } from '../../../../store/draft';
import { blankInformation } from '../../records/westernUnion';

export const senderInformation = draft(blankInformation);
export const transferDetails = draft({ amount: '', country: '', transactionReason: '' });
