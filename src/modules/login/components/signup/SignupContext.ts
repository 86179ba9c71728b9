import { createContext } from 'react';

export type AccountType = 'Retailer' | 'Dealer';

/** What the steps of the sign-up wizard share. It ends with the visit, and is never stored. */
interface SignupRecord {
  /** the step that is shown */
  indexScreen: number;
  setIndexScreen: (step: number) => void;
  acctype: AccountType;
  setAcctype: (type: AccountType) => void;
  /** the account type whose details are open */
  viewmore: AccountType | '';
  setViewMore: (type: AccountType | '') => void;
}

export const SignupContext = createContext<SignupRecord>({
  indexScreen: 0,
  setIndexScreen: () => {},
  acctype: 'Retailer',
  setAcctype: () => {},
  viewmore: '',
  setViewMore: () => {},
});
