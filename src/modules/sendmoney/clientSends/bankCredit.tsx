import { useState } from 'react';

import { ClientLines } from '../../../flows/clients/ClientLines';
import { ClientSearch } from '../../../flows/clients/ClientSearch';
import { ClientSummary } from '../../../flows/clients/ClientSummary';
import { clientRows, remittanceClients } from '../../../flows/clients/RemittanceClient';
import { RemittanceClientForm } from '../../../flows/clients/RemittanceClientForm';
import { useShowError } from '../../../flows/payment/useShowError';
import { NavigationService } from '../../../navigation/NavigationService';
import { useParams } from '../../../navigation/useParams';
import { useRequest } from '../../../store/useRequest';
import { useSession } from '../../../store/useSession';
import { BankDetails } from '../components/clientsend/BankDetails';
import { SendConfirmation } from '../components/clientsend/SendConfirmation';
import { SendReceipt } from '../components/clientsend/SendReceipt';
import { useActions } from '../requests';
import { navigate, type SendMoneyRoutes, to } from '../routes';

const { goBack } = NavigationService;
const search = { service: 'Credit to Bank', logo: 'banktransfer', records: remittanceClients } as const;

export function SenderSearch() {
  const { searchClient } = useActions();
  return (
    <ClientSearch
      {...search}
      person="Sender"
      find={searchClient}
      keepsChoice
      missing="Must select a sender."
      onNew={() => navigate('CreditToBankSenderDetails')}
      onNext={(sender) => navigate('SelectBeneficiary', { sender })}
      onCancel={goBack}
    />
  );
}

export function SenderForm() {
  const { addClient } = useActions();
  return (
    <RemittanceClientForm
      person="Sender"
      register={addClient}
      onFailure={useShowError()}
      onRegistered={(sender) => navigate('CreditToBankSenderSummary', { sender, form: true })}
    />
  );
}

export function SenderSummary() {
  const { sender, form = true } = useParams<SendMoneyRoutes['CreditToBankSenderSummary']>();
  return (
    <ClientSummary
      person="Sender"
      partner="Credit To Bank"
      rows={clientRows(sender)}
      onContinue={() => (form ? navigate('CreditToBank', { title: 'Credit to Bank' }) : goBack())}
    />
  );
}

export function BeneficiarySearch() {
  const { searchClient } = useActions();
  const [sender] = useState(useParams<SendMoneyRoutes['SelectBeneficiary']>().sender);
  if (!sender) return null;
  return (
    <ClientSearch
      {...search}
      person="Beneficiary"
      find={searchClient}
      except={sender}
      keepsChoice
      missing="Must select a beneficiary."
      onNew={() => navigate('CreditToBankBeneficiaryForm')}
      onNext={(beneficiary) => navigate('CreditToBankSenderID', { sender, beneficiary })}
      onCancel={goBack}
    >
      <ClientLines
        hasTitle
        person="Sender"
        name={sender.fullname}
        onMore={() => navigate('CreditToBankSenderSummary', { sender, form: false })}
      />
    </ClientSearch>
  );
}

export function BeneficiaryForm() {
  const { addClient } = useActions();
  return (
    <RemittanceClientForm
      person="Beneficiary"
      register={addClient}
      onFailure={useShowError()}
      onRegistered={() => navigate('SelectBeneficiary')}
    />
  );
}

export function BeneficiarySummary() {
  const { beneficiary, beneficiaryForm = true } =
    useParams<SendMoneyRoutes['CreditToBankBeneficiarySummary']>();
  return (
    <ClientSummary
      person="Beneficiary"
      partner="Credit to Bank"
      rows={clientRows(beneficiary)}
      onContinue={() => (beneficiaryForm ? navigate('SelectBeneficiary') : goBack())}
    />
  );
}

export function Details() {
  const { sender, beneficiary } = useParams<SendMoneyRoutes['CreditToBankSenderID']>();
  return sender && beneficiary ? <BankDetails sender={sender} beneficiary={beneficiary} /> : null;
}

export function Confirmation() {
  const { credit } = useParams<SendMoneyRoutes['TransactionSummary']>();
  const member = useSession();
  const { sendConfirmCTB } = useActions();
  const sending = useRequest(sendConfirmCTB, { onFailure: useShowError() });
  if (!credit) return null;
  const { sender, beneficiary } = credit;
  return (
    <SendConfirmation
      partner="Credit To Bank"
      order={credit}
      request={sending}
      onConfirm={(password) => sending.ask(credit, member, password)}
      onSender={() => navigate('CreditToBankSenderSummary', { sender, form: false })}
      onBeneficiary={() =>
        navigate('CreditToBankBeneficiarySummary', { beneficiary, beneficiaryForm: false })
      }
    />
  );
}

export const Receipt = () => <SendReceipt partner="Credit to Bank" newTransaction={to('CreditToBank')} />;
