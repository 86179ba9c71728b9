import type { Id } from '../../api/answers';
import { philippines, type Country } from '../../countries';
import { draft } from '../../store/draft';

export type AccountType = 'Retailer' | 'Dealer';

interface Visitor {
  acctype: AccountType;
  /** the account type whose details are open */
  viewmore: AccountType | '';
  /** of the mobile number, which is typed without the dialling code, or the zero that takes its place at home */
  country: Country;
  /** names the one-time code while it is awaited */
  codeId: Id;
}

/** What the sign-up asks besides the registration, and sends nowhere. */
export const visitor = draft<Visitor>({
  acctype: 'Retailer',
  viewmore: '',
  country: philippines,
  codeId: '',
});
