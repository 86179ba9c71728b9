import { NavigationService } from '../../navigation/NavigationService';
import { useParams } from '../../navigation/useParams';
import { validators } from '../../validators';
import { ClientLines } from '../clients/ClientLines';
import { ClientSearch } from '../clients/ClientSearch';
import { ClientSummary } from '../clients/ClientSummary';
import { remittanceClients, type RemittanceClient } from '../clients/RemittanceClient';
import { RemittanceClientForm } from '../clients/RemittanceClientForm';
import type { BeneficiaryDetails, ForSender, SenderDetails } from './routes';
import { StartPage } from './StartPage';
import type { WesternUnionFlow, WesternUnionRequests } from './WesternUnionFlow';

const { goBack } = NavigationService;
const nameFilter = validators.letterOnlyWithSpace;

/** The screens up to the two people: they are searched for, or registered and shown. */
export function clientScreens(flow: WesternUnionFlow, useRequests: () => WesternUnionRequests) {
  const { open, middleName, hasButton } = flow;

  function SenderSearch() {
    return <StartPage flow={flow} requests={useRequests()} />;
  }

  function SenderForm() {
    const { register } = useRequests();
    return (
      <RemittanceClientForm
        person="Sender"
        nameFilter={nameFilter}
        middleName={middleName}
        hasWholeNumber
        register={register}
        onRegistered={(sender) => open.senderSummary({ sender, form: true })}
      />
    );
  }

  function SenderSummary() {
    const { sender, form = true } = useParams<SenderDetails>();
    return (
      <ClientSummary
        person="Sender"
        partner="Western Union"
        rows={rowsOf(sender)}
        onContinue={() => (form ? open.start({ title: flow.titleAfterSender }) : goBack())}
      />
    );
  }

  function BeneficiarySearch({ filter = flow.filter }: { filter?: (text: string) => string }) {
    const { sender } = useParams<ForSender>();
    const { find } = useRequests();
    if (!sender) return null;
    return (
      <ClientSearch
        service={flow.heading}
        logo="western"
        records={remittanceClients}
        person="Beneficiary"
        find={find}
        hasButton={hasButton}
        filter={filter}
        onNew={() => open.beneficiaryForm({ sender })}
        onNext={(beneficiary) => open.next({ sender, beneficiary })}
        onCancel={() => NavigationService.navigate(...flow.menu)}
      >
        <ClientLines
          person="Sender"
          name={sender.fullname}
          onMore={() => open.senderSummary({ sender, form: false })}
        />
      </ClientSearch>
    );
  }

  function BeneficiaryForm() {
    const { sender } = useParams<ForSender>();
    const { register } = useRequests();
    return (
      <RemittanceClientForm
        person="Beneficiary"
        nameFilter={nameFilter}
        middleName={middleName}
        register={register}
        onRegistered={(beneficiary) =>
          open.beneficiarySummary({ sender, beneficiary, beneficiaryForm: true })
        }
      />
    );
  }

  function BeneficiarySummary() {
    const { sender, beneficiary, beneficiaryForm = true } = useParams<BeneficiaryDetails>();
    return (
      <ClientSummary
        person="Beneficiary"
        partner="Western Union"
        rows={rowsOf(beneficiary)}
        onContinue={() => (beneficiaryForm ? open.beneficiarySearch(sender && { sender }) : goBack())}
      />
    );
  }

  return { SenderSearch, SenderForm, SenderSummary, BeneficiarySearch, BeneficiaryForm, BeneficiarySummary };
}

const rowsOf = (client: Partial<RemittanceClient> = {}) =>
  [
    ['First Name', client.fname],
    ...(client.mname === '' ? [] : [['Middle Nmae', client.mname] as const]),
    ['Last Name', client.lname],
    ['Birth Date', client.bdate],
    ['Address', client.address],
    ['Country', 'Philippines'],
    ['Email Address', client.email],
    ['Mobile Number', client.mobileno],
  ] as const;
