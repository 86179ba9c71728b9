import { shown } from '../../../api/answers';
import { ReadOnlyField } from '../../../components/ReadOnlyField';
import { SectionHeading } from '../../../components/SectionHeading';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { toLastStep } from '../../../components/toLastStep';
import { tarvoScreens } from '../../../flows/clients/tarvoScreens';
import { useParams } from '../../../navigation/useParams';
import type { TarvoAccount } from '../records';
import { useActions } from '../requests';
import { localNumber } from '../requests/tarvo';
import { navigate, type RemittanceRoutes, to } from '../routes';

export { TarvoAddId as AccountForm } from '../components/tarvo/TarvoAddId';
export { TarvoId as AccountSearch } from '../components/tarvo/TarvoId';

export const { LookUp, Confirmation, Receipt } = tarvoScreens({
  kind: 'Cash Out',
  entry: to('TarvoCashOut'),
  useRequests: () => {
    const codes = useActions();
    return {
      codes,
      find: codes.TarvoCheckReference,
      pay: (transaction, password, account: TarvoAccount = {}) =>
        codes.TarvoSubmitTransaction(transaction, account, password),
    };
  },
  onFound: (transaction) => navigate('TarvoId', { transaction }),
});

/** Lets the member compare the account with whoever stands at the counter. */
export function Account() {
  const { transaction = {}, account = {} } = useParams<RemittanceRoutes['TarvoAccountDetails']>();
  const proceed = () => navigate('TarvoFinalSummary', { transaction, account });
  return (
    <SheetScreen
      heading="Account Details"
      foot={<StepButtons label="Proceed" onNext={proceed} {...toLastStep} />}
    >
      <ReadOnlyField label="First Name" value={shown(account.fname)} />
      {account.mname !== '' && <ReadOnlyField label="Middle Name" value={shown(account.mname)} />}
      <ReadOnlyField label="Last Name" value={shown(account.lname)} />
      <ReadOnlyField label="Birth Date" value={account.bdate} />
      <ReadOnlyField label="Gender" value={account.gender && (account.gender === 'M' ? 'MALE' : 'FEMALE')} />
      <ReadOnlyField label="Address" value={account.address} />
      <ReadOnlyField label="Country" value={account.country} />
      <ReadOnlyField label="Email Address" value={shown(account.email)} />
      <ReadOnlyField label="Mobile Number" value={localNumber(account)} />
      <SectionHeading title="Additional Information" />
      <ReadOnlyField label="Country of Birth" value={account.country_of_birth} />
      <ReadOnlyField label="Nationality" value={account.nationality} />
      <ReadOnlyField label="Relationship to Sender" value={account.relation_to_sender} />
    </SheetScreen>
  );
}
