import { AccountType } from '../src/modules/login/components/signup/AccountType';

/** The choice between the kinds of account, which no step of the sign-up shows. */
export const AccountTypesPage = () => <AccountType onNext={() => {}} />;
