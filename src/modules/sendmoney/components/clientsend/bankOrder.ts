import { shown, type Id } from '../../../../api/answers';
import { clientDraft } from '../../../../flows/clients/clientDraft';
import type { ForBoth } from '../../../../flows/clients/routes';
import type { ActiveBank, SenderBankId, SenderDetails, SenderIdentity } from '../../records/bank';
import type { Price } from '../../records/clientOrder';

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
export const bankOrder = clientDraft({
  Sender: {
    ...details,
    country: undefined as (typeof countries)[number] | undefined,
    id: undefined as ReturnType<typeof idRow> | undefined,
  },
  Beneficiary: { bank: undefined as ReturnType<typeof bankRow> | undefined, accountno: '' },
  both: { amount: '', transpass: '' },
});

export interface CreditOrder
  extends ForBoth, Omit<typeof bankOrder.initial, keyof SenderIdentity | 'bank' | 'transpass'> {
  bank: ActiveBank;
  identity?: SenderIdentity;
}

export interface PricedCredit extends CreditOrder, Price {
  transno: Id;
}
