import { fullName } from '../../../api/fullName';
import { MoreLink } from '../../../components/MoreLink';
import type { ClientRecords } from '../../../flows/clients/ClientChoice';
import { ClientLines } from '../../../flows/clients/ClientLines';
import { ClientSearch } from '../../../flows/clients/ClientSearch';
import { ClientSummary } from '../../../flows/clients/ClientSummary';
import { IdForm } from '../../../flows/clients/IdForm';
import { clientRows } from '../../../flows/clients/RemittanceClient';
import { NavigationService } from '../../../navigation/NavigationService';
import { useParams } from '../../../navigation/useParams';
import { withParams } from '../../../navigation/withParams';
import { MayaFinalSummary } from '../components/maya/MayaFinalSummary';
import { MayaSenderID } from '../components/maya/MayaSenderID';
import type { SmartmoneyBeneficiary, SmartmoneySender } from '../records/maya';
import { useActions } from '../requests';
import { ownerOf, type MayaSearchReply } from '../requests/maya';
import { navigate, type SendMoneyRoutes, startAgain } from '../routes';

export { CheckStatus } from '../components/maya/CheckStatus';
export { MayaBeneficiaryForm as BeneficiaryForm } from '../components/maya/MayaBeneficiaryForm';
export { MayaSenderForm as SenderForm } from '../components/maya/MayaSenderForm';

const { goBack } = NavigationService;
const search = { service: 'VelmoraPay to Maya', logo: 'paymaya', hasButton: true } as const;
const title = 'Send Money';
const atEdge = { paddingLeft: 0 };

const senders: ClientRecords<SmartmoneySender, MayaSearchReply> = {
  clientsIn: ({ data }) => data?.smartpaymayaCustomerSenders?.rows,
  idOf: ({ customerId }) => customerId,
  rowOf: ({ firstName, lastName, mobileNumber, occupation }) => ({
    name: fullName(firstName, lastName),
    aside: mobileNumber,
    detail: occupation,
  }),
};

const beneficiaries: ClientRecords<SmartmoneyBeneficiary, MayaSearchReply> = {
  clientsIn: ({ data }) => data?.smartpaymayaCustomerBeneficiaries?.rows,
  idOf: ({ beneficiaryId }) => beneficiaryId,
  rowOf: ({ firstName, lastName }) => ({ name: fullName(firstName, lastName) }),
};

export function SenderSearch() {
  const { velmoraToMayaSearchClient } = useActions();
  return (
    <ClientSearch
      {...search}
      person="Sender"
      records={senders}
      find={(name) => velmoraToMayaSearchClient({ option: '0', name })}
      isEmptiedByNext
      link={
        <MoreLink
          label="Check Transaction Status"
          style={atEdge}
          onPress={() => navigate('CheckStatus', { title })}
        />
      }
      onNew={(empty) => {
        empty();
        navigate('MayaSenderForm', { title });
      }}
      onNext={(sender) => navigate('MayaBeneficiaryDetails', { sender })}
      onCancel={() => startAgain('SendMoney')}
    />
  );
}

export const BeneficiarySearch = withParams(MayaBeneficiarySearch, 'sender');

function MayaBeneficiarySearch({ sender }: Required<SendMoneyRoutes['MayaBeneficiaryDetails']>) {
  const { velmoraToMayaSearchClient } = useActions();
  return (
    <ClientSearch
      {...search}
      person="Beneficiary"
      records={beneficiaries}
      find={(name) => velmoraToMayaSearchClient({ option: '1', name })}
      isEmptiedByNext
      note="Showing most recent records"
      resultTitle="Sender Search Result"
      onNew={(empty) => {
        empty();
        navigate('MayaBeneficiaryForm', { title });
      }}
      onNext={(beneficiary) => navigate('MayaSenderID', { title, sender, beneficiary })}
      onCancel={() => navigate('VelmoraPayToMaya')}
    >
      <ClientLines person="Sender" name={fullName(sender.firstName, sender.lastName)} />
    </ClientSearch>
  );
}

export const Details = withParams(MayaSenderID, 'sender', 'beneficiary');
export const Confirmation = withParams(MayaFinalSummary, 'quote');

/** Nothing opens the two summaries: the forms lead back to the searches. */
export function SenderSummary() {
  const { sender, form = true } = useParams<SendMoneyRoutes['MayaSenderSummary']>();
  return (
    <ClientSummary
      person="Sender"
      partner={search.service}
      rows={clientRows(sender)}
      onContinue={() => (form ? navigate('VelmoraPayToMaya', { title }) : goBack())}
    />
  );
}

export function BeneficiarySummary() {
  const params = useParams<SendMoneyRoutes['MayaBeneficiarySummary']>();
  const { beneficiary, beneficiaryForm = true, service, sender } = params;
  return (
    <ClientSummary
      person="Beneficiary"
      partner={service === 'ctb' ? 'Credit To Bank' : 'Velmora Padala'}
      rows={clientRows(beneficiary)}
      onContinue={() => (beneficiaryForm ? navigate('MayaBeneficiaryDetails', { title, sender }) : goBack())}
    />
  );
}

export const IdUpload = withParams(MayaIdUpload, 'sender');

function MayaIdUpload({ sender }: SendMoneyRoutes['VelmoraPayPadalaUploadID']) {
  const { FetchIdType, VelmraToMayaSubmitId } = useActions();
  return (
    <IdForm
      heading="Velmora to Maya Upload ID"
      fetchTypes={FetchIdType}
      buttonLabel="Submit"
      register={(id) => VelmraToMayaSubmitId(ownerOf(sender), id)}
      onTold={() => navigate('VelmoraPayToMaya', { title })}
      onCancel={goBack}
    />
  );
}
