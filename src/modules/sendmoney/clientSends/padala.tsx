import { useState } from 'react';

import { ClientLines } from '../../../flows/clients/ClientLines';
import { ClientSearch } from '../../../flows/clients/ClientSearch';
import { ClientSummary } from '../../../flows/clients/ClientSummary';
import {
  clientRows,
  remittanceClients,
  type RemittanceClient,
} from '../../../flows/clients/RemittanceClient';
import { RemittanceClientForm } from '../../../flows/clients/RemittanceClientForm';
import { transactionOTP as TransactionOTP } from '../../../flows/payment/transactionOTP';
import { useOtpGate } from '../../../flows/payment/useOtpGate';
import { useShowError } from '../../../flows/payment/useShowError';
import { NavigationService } from '../../../navigation/NavigationService';
import { useParams } from '../../../navigation/useParams';
import { useRequest } from '../../../store/useRequest';
import { useSession } from '../../../store/useSession';
import { PadalaDetails } from '../components/clientsend/PadalaDetails';
import { SendConfirmation } from '../components/clientsend/SendConfirmation';
import { SendReceipt } from '../components/clientsend/SendReceipt';
import { useActions } from '../requests';
import { navigate, type SendMoneyRoutes, to } from '../routes';

const { goBack } = NavigationService;
const search = { service: 'VelmoraPay Padala', logo: 'qrx', records: remittanceClients } as const;
const partner = 'Velmora Padala';
const title = 'Send Money';

export function SenderSearch() {
  const { searchClient } = useActions();
  return (
    <ClientSearch
      {...search}
      person="Sender"
      find={searchClient}
      isEmptiedByNext
      onNew={() => navigate('SenderForm', { title })}
      onNext={(sender) => navigate('BeneficiaryDetails', { sender })}
      onCancel={() => navigate('SendMoney')}
    />
  );
}

export function SenderForm() {
  const { addClient } = useActions();
  return (
    <RemittanceClientForm
      person="Sender"
      register={withZero(addClient)}
      onFailure={useShowError()}
      onRegistered={(sender) => navigate('SenderSummary', { sender, form: true })}
    />
  );
}

export function SenderSummary() {
  const { sender, form = true } = useParams<SendMoneyRoutes['SenderSummary']>();
  return (
    <ClientSummary
      person="Sender"
      partner={partner}
      rows={clientRows(sender)}
      onContinue={() => (form ? navigate('VevedozidodSenderDetails', { title: partner }) : goBack())}
    />
  );
}

/** The code gate stands here, so that nobody gives an ID and a password in vain. */
export function BeneficiarySearch() {
  const actions = useActions();
  const [sender] = useState(useParams<SendMoneyRoutes['BeneficiaryDetails']>().sender);
  const gate = useOtpGate(actions);
  if (!sender) return null;

  const enterGate = (beneficiary: RemittanceClient, empty: () => void) =>
    gate.enter(() => {
      empty();
      navigate('SenderID', { title, sender, beneficiary });
    });

  return (
    <>
      <ClientSearch
        {...search}
        person="Beneficiary"
        find={actions.searchClient}
        except={sender}
        isBusy={gate.isBusy}
        onNew={() => navigate('BeneficiaryForm', { title })}
        onNext={enterGate}
        onCancel={() => navigate('VevedozidodSenderDetails')}
      >
        <ClientLines
          person="Sender"
          name={sender.fullname}
          onMore={() => navigate('SenderSummary', { sender, form: false })}
        />
      </ClientSearch>
      <TransactionOTP {...gate.dialog} />
    </>
  );
}

export function BeneficiaryForm() {
  const { addClient } = useActions();
  return (
    <RemittanceClientForm
      person="Beneficiary"
      register={withZero(addClient)}
      onFailure={useShowError()}
      onRegistered={() => navigate('BeneficiaryDetails')}
    />
  );
}

export function BeneficiarySummary() {
  const { beneficiary, beneficiaryForm = true } = useParams<SendMoneyRoutes['BeneficiarySummary']>();
  return (
    <ClientSummary
      person="Beneficiary"
      partner={partner}
      rows={clientRows(beneficiary)}
      onContinue={() => (beneficiaryForm ? navigate('BeneficiaryDetails', { title: partner }) : goBack())}
    />
  );
}

export function Details() {
  const { sender, beneficiary } = useParams<SendMoneyRoutes['SenderID']>();
  return sender && beneficiary ? <PadalaDetails sender={sender} beneficiary={beneficiary} /> : null;
}

export function Confirmation() {
  const { padala } = useParams<SendMoneyRoutes['FinalSummary']>();
  const member = useSession();
  const { sendVudevPadalaConfirm } = useActions();
  const sending = useRequest(sendVudevPadalaConfirm, { onFailure: useShowError() });
  if (!padala) return null;
  const { sender, beneficiary } = padala;
  return (
    <SendConfirmation
      partner={partner}
      order={padala}
      request={sending}
      onConfirm={(password) => sending.ask(padala, member, password)}
      onSender={() => navigate('SenderSummary', { sender, form: false })}
      onBeneficiary={() => navigate('BeneficiarySummary', { beneficiary, beneficiaryForm: false })}
    />
  );
}

export const Receipt = () => (
  <SendReceipt partner={partner} newTransaction={to('VevedozidodSenderDetails')} />
);

/** Here the network keeps mobile numbers as they are dialled at home. */
const withZero =
  (register: ReturnType<typeof useActions>['addClient']): typeof register =>
  (client, member) =>
    register({ ...client, mobileno: `0${client.mobileno}` }, member);
