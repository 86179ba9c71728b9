import { shown, shownNumber } from '../../../api/answers';
import { Button } from '../../../components/Button';
import { ImgResource } from '../../../components/ImgResource';
import { ReadOnlyField } from '../../../components/ReadOnlyField';
import { SectionHeading } from '../../../components/SectionHeading';
import { SheetScreen } from '../../../components/SheetScreen';
import { StatusPage } from '../../../components/StatusPage';
import { StepButtons } from '../../../components/StepButtons';
import { beneficiaryName, dayOf, senderName } from '../../../flows/clients/cebuana';
import { ClientSummary } from '../../../flows/clients/ClientSummary';
import { Receipt as ReceiptPage } from '../../../flows/payment/Receipt';
import { TransactionSummary } from '../../../flows/payment/TransactionSummary';
import { manila } from '../../../manila';
import { moneyText, pesos } from '../../../money';
import { NavigationService } from '../../../navigation/NavigationService';
import { useParams } from '../../../navigation/useParams';
import { withParams } from '../../../navigation/withParams';
import { useRequest } from '../../../store/useRequest';
import { Amendment } from '../components/cebuana/Amendment';
import { AmountAndCurrency } from '../components/cebuana/AmountAndCurrency';
import { BeneficiaryChoice } from '../components/cebuana/BeneficiaryChoice';
import { CebuanaClientForm } from '../components/cebuana/CebuanaClientForm';
import { CebuanaClients } from '../components/cebuana/CebuanaClients';
import { CheckReference } from '../components/cebuana/CheckReference';
import { EmailVerification } from '../components/cebuana/EmailVerification';
import { SenderLines } from '../components/cebuana/SenderLines';
import { SenderSearch } from '../components/cebuana/SenderSearch';
import { TakeBack } from '../components/cebuana/TakeBack';
import type { SentCebuana } from '../records/cebuana';
import { useActions } from '../requests';
import { charged } from '../requests/clientOrder';
import { navigate, type SendMoneyRoutes, to } from '../routes';

export { Amendment, CheckReference, SenderSearch };

const { goBack } = NavigationService;

export function SenderForm() {
  const { AddSenderCebuana } = useActions();
  return (
    <CebuanaClientForm
      person="Sender"
      register={AddSenderCebuana}
      onClose={() => navigate('CebuanaClientList')}
    />
  );
}

export function SenderSummary() {
  const { sender = {} } = useParams<SendMoneyRoutes['CebuanaSenderSummary']>();
  return (
    <ClientSummary
      person="Sender"
      rows={[
        ['Sender ID', shown(sender.C_ID)],
        ['First Name', shown(sender.C_FN)],
        ['Middle Name', shown(sender.C_MN)],
        ['Last Name', shown(sender.C_LN)],
        ['Birth Date', dayOf(sender.C_BD)],
      ]}
      onContinue={goBack}
    />
  );
}

export function BeneficiarySearch() {
  const { sender = {} } = useParams<SendMoneyRoutes['CebuanaBeneficiaryDetails']>();
  return (
    <BeneficiaryChoice
      service="Velmora to Cebuana"
      sender={sender}
      onNew={() => navigate('CebuanaBeneficiaryForm', { sender })}
      onNext={(beneficiary) => navigate('CebuanaSummary', { sender, beneficiary })}
    >
      <SenderLines sender={sender} />
      <SectionHeading title="Select Beneficiary" />
    </BeneficiaryChoice>
  );
}

export const BeneficiaryForm = () => (
  <NewBeneficiary onClose={(sender) => navigate('CebuanaBeneficiaryDetails', { sender })} />
);

export function BeneficiarySummary() {
  const { beneficiary = {} } = useParams<SendMoneyRoutes['CebuanaBeneficiarySummary']>();
  return (
    <ClientSummary
      person="Beneficiary"
      rows={[
        ['First Name', shown(beneficiary.B_FN)],
        ['Middle Name', shown(beneficiary.B_MN)],
        ['Last Name', shown(beneficiary.B_LN)],
        ['Birth Date', dayOf(beneficiary.B_BD)],
      ]}
      onContinue={goBack}
    />
  );
}

export function Summary() {
  const { sender = {}, beneficiary = {} } = useParams<SendMoneyRoutes['CebuanaSummary']>();
  return (
    <SheetScreen
      foot={
        <StepButtons
          onNext={() => navigate('CebuanaAmountCurrency', { sender, beneficiary })}
          onCancel={goBack}
        />
      }
    >
      <CebuanaClients sender={sender} beneficiary={beneficiary} />
    </SheetScreen>
  );
}

export const Details = withParams(AmountAndCurrency, 'sender', 'beneficiary');

export const Confirmation = withParams(CebuanaConfirmation, 'order');

function CebuanaConfirmation({ order }: SendMoneyRoutes['CebuanaTotalSummary']) {
  const sending = useRequest(useActions().SendCebuanaDomesticRemittance);
  return (
    <TransactionSummary
      heading={null}
      missingPassword="This field is required."
      hasEye
      fees={[['Charge', charged(order.charge)]]}
      total={pesos(order.total)}
      buttonLabel="Confirm"
      request={sending}
      onConfirm={(password) => sending.ask(order, password)}
      onCancel={goBack}
    >
      <CebuanaClients sender={order.sender} beneficiary={order.beneficiary} />
      <SectionHeading title="Transaction Details" />
      <ReadOnlyField label="Currency" value={order.currency.CUR_DESC} />
      <ReadOnlyField label="Principal Amount" value={order.amount} isFigure />
    </TransactionSummary>
  );
}

export const Verification = withParams(EmailVerification, 'held');

export const Receipt = withParams(CebuanaReceipt, 'sent');

function CebuanaReceipt({ sent }: SendMoneyRoutes['CebuanaSuccess']) {
  return (
    <ReceiptPage
      frame="compact"
      badge="SEND MONEY"
      headline={sent.message ?? ''}
      rows={[...partiesOf(sent), ['Total Amount', `Php ${moneyText(sent.order.total)}`]]}
      note={sent.reference && `Reference Number: ${sent.reference}`}
      numberLabel="Tracking No. "
      number={shownNumber(sent.trackno)}
      newTransaction={to('VudevToCebuana')}
    />
  );
}

export const Cancellation = () => (
  <TakeBack heading="Cebuana Cancellation" buttonLabel="Cancel Transaction" mode={1} />
);

export const Refund = () => <TakeBack heading="Cebuana Refund" buttonLabel="Refund" mode={2} />;

export const AmendmentForm = () => <NewBeneficiary onClose={goBack} />;

export function Pending() {
  const { sent } = useParams<SendMoneyRoutes['CebuanaPending']>();
  return (
    <StatusPage
      status="pending"
      badge="SEND MONEY"
      title="Transaction Verification"
      logo={ImgResource.get('cebuana_pending')}
      message="A code will be sent to your email address to verify your transaction."
      rows={rowsOf(sent)}
      foot={
        <StepButtons
          label="Go to Verification"
          onNext={() => navigate('VudevToCebuana')}
          onCancel={() => navigate('CebuanaCancel', sent && { sent })}
          cancelLabel="Cancel Transaction"
        />
      }
    />
  );
}

export function Cancelled() {
  const { sent } = useParams<SendMoneyRoutes['CebuanaCancel']>();
  return (
    <StatusPage
      status="cancelled"
      badge="SEND MONEY"
      title="Transaction Cancelled!"
      logo={ImgResource.get('cebuana_pending')}
      message={`This transaction was cancelled on ${manila().format('MMM DD, YYYY hh:mm A')}`}
      date=""
      rows={rowsOf(sent)}
      foot={<Button label="Resubmit another transaction" onPress={() => navigate('VudevToCebuana')} />}
    />
  );
}

function NewBeneficiary({ onClose }: { onClose: (sender: object) => void }) {
  const { sender = {} } = useParams<SendMoneyRoutes['CebuanaBeneficiaryForm']>();
  const { AddBeneficiaryCebuana } = useActions();
  return (
    <CebuanaClientForm
      person="Beneficiary"
      register={(client) => AddBeneficiaryCebuana(client, sender)}
      onClose={() => onClose(sender)}
    />
  );
}

const partiesOf = ({ order }: SentCebuana) =>
  [
    ['Sender', senderName(order.sender)],
    ['Beneficiary', beneficiaryName(order.beneficiary)],
    ['Currency', order.currency.CUR_DESC],
  ] as const;

const rowsOf = (sent?: SentCebuana) =>
  [
    ['Transaction No', shownNumber(sent?.trackno)],
    ['Service/Partner', 'Cebuana Send'],
    ...(sent ? partiesOf(sent) : []),
    ['Total Amount', pesos(sent?.order.total)],
  ] as const;
