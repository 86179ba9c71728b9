import { useState } from 'react';

import { AccountType } from '../src/modules/login/components/signup/AccountType';
import {
  SignupContext,
  type AccountType as Type,
} from '../src/modules/login/components/signup/SignupContext';

/** The choice between the kinds of account, which no step of the sign-up shows. */
export function AccountTypesPage() {
  const [acctype, setAcctype] = useState<Type>('Retailer');
  const [viewmore, setViewMore] = useState<Type | ''>('');
  return (
    <SignupContext
      value={{ indexScreen: 0, setIndexScreen: () => {}, acctype, setAcctype, viewmore, setViewMore }}
    >
      <AccountType />
    </SignupContext>
  );
}
