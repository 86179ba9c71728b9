import { shown } from '../../../api/answers';
import { ReadOnlyField } from '../../../components/ReadOnlyField';
import { SectionHeading } from '../../../components/SectionHeading';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { toLastStep } from '../../../components/toLastStep';
import { TarvoLookUp } from '../../../flows/clients/TarvoLookUp';
import { TarvoReceipt } from '../../../flows/clients/TarvoReceipt';
import { TarvoSummary } from '../../../flows/clients/TarvoSummary';
import { useParams } from '../../../navigation/useParams';
import { useRequest } from '../../../store/useRequest';
import { useActions } from '../requests';
import { localNumber } from '../requests/tarvo';
import { navigate, type RemittanceRoutes, to } from '../routes';

export { TarvoAddId as AccountForm } from '../components/tarvo/TarvoAddId';
export { TarvoId as AccountSearch } from '../components/tarvo/TarvoId';

export function LookUp() {
  const actions = useActions();
  return (
    <TarvoLookUp
      codes={actions}
      find={actions.TarvoCheckReference}
      onFound={(transaction) => navigate('TarvoId', { transaction })}
    />
  );
}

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

export function Summary() {
  const { transaction = {}, account = {} } = useParams<RemittanceRoutes['TarvoFinalSummary']>();
  const paying = useRequest(useActions().TarvoSubmitTransaction);
  return (
    <TarvoSummary
      transaction={transaction}
      request={paying}
      onConfirm={(password) => paying.ask(transaction, account, password)}
    />
  );
}

export function Receipt() {
  const { transaction = {}, number } = useParams<RemittanceRoutes['TarvoCashOutSuccess']>();
  return (
    <TarvoReceipt
      kind="Cash Out"
      transaction={transaction}
      number={number}
      newTransaction={to('TarvoCashOut')}
    />
  );
}
