import { shown } from '../../../../api/answers';
import { draft } from '../../../../store/draft';
import type { ActiveBank, SenderBankId, SenderDetails } from '../../records/bank';

export const bankRow = (bank: ActiveBank) => ({
  ...bank,
  id: bank.BANK_ID,
  description: shown(bank.BANK_DESCRIPTION),
});
/** Documents of two kinds may bear one number. */
export const idRow = (id: SenderBankId) => ({ ...id, id: JSON.stringify([id.secbank_code, id.number]) });

export const countries = [
  { name: 'Philippines', code: 'PH' },
  { name: 'Singapore', code: 'SG' },
  { name: 'Qatar', code: 'QA' },
];

const details: SenderDetails = { birthplace: '', nationality: '', work: '', sourceOfFund: '' };

/** What a credit needs besides the two people, until it is sent. */
export const bankOrder = draft({
  bank: undefined as ReturnType<typeof bankRow> | undefined,
  ...details,
  country: undefined as (typeof countries)[number] | undefined,
  id: undefined as ReturnType<typeof idRow> | undefined,
  accountno: '',
  amount: '',
  transpass: '',
});
