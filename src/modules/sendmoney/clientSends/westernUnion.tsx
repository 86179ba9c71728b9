import { ClientsConfirmation } from '../../../flows/clients/ClientsConfirmation';
import { westernScreens } from '../../../flows/westernUnion/westernScreens';
import { useDraft } from '../../../forms/Draft';
import { useEntered } from '../../../forms/entered';
import { pesos } from '../../../money';
import { withParams } from '../../../navigation/withParams';
import { useRequest } from '../../../store/useRequest';
import { validators } from '../../../validators';
import { SendReceipt } from '../components/clientsend/SendReceipt';
import { AdditionalInformation } from '../components/westernunion/AdditionalInformation';
import { SenderId } from '../components/westernunion/SenderId';
import { TransactionDetails } from '../components/westernunion/TransactionDetails';
import { senderIds, senderInformation, transferDetails } from '../components/westernunion/westernOrder';
import type { PricedWesternOrder } from '../records/westernUnion';
import { useActions } from '../requests';
import { charged } from '../requests/clientOrder';
import { navigate, type SendMoneyRoutes, startAgain, to } from '../routes';

export { WesternUnionPending as Pending } from '../components/westernunion/WesternUnionPending';

const closeFlow = () => startAgain('SendMoney');

export const {
  SenderSearch,
  SenderForm,
  SenderSummary,
  BeneficiarySearch,
  BeneficiaryForm,
  BeneficiarySummary,
} = westernScreens<PricedWesternOrder>({
  heading: 'Western Union',
  firstTab: 'Sending',
  filter: validators.letterOnlyWithSpace,
  middleName: 'Middle Name Optional',
  onCancel: closeFlow,
  drafts: { senderId: senderIds, information: senderInformation, order: transferDetails },
  open: {
    senderSearch: () => navigate('WesternUnion', { title: 'Velmora Padala' }),
    senderForm: () => navigate('WesternSenderForm'),
    senderSummary: (shown) => navigate('WesternSenderSummary', shown),
    beneficiarySearch: (shown) => navigate('WesternBeneficiaryDetails', shown),
    beneficiaryForm: (shown) => navigate('WesternBeneficiaryForm', shown),
    beneficiarySummary: (shown) => navigate('WesternBeneficiarySummary', shown),
    next: (shown) => navigate('WesternSenderID', shown),
  },
  useRequests: () => {
    const actions = useActions();
    return {
      find: actions.WesternUnionSearchClient,
      register: actions.WesternUnionAddClient,
      fetchPending: actions.WesternUnionFetchPending,
      fetchCompleted: actions.WesternUnionFetchCompleteCancel,
    };
  },
});

/** The same search for any text. Nothing opens it. */
export const AnyBeneficiarySearch = () => <BeneficiarySearch filter={(text) => text} />;

export const Identification = withParams(SenderId, 'sender', 'beneficiary');
export const Information = withParams(AdditionalInformation, 'order');
export const Details = withParams(TransactionDetails, 'order');

export const Confirmation = withParams(WesternUnionConfirmation, 'order');

function WesternUnionConfirmation({ order }: SendMoneyRoutes['WesternFinalSummary']) {
  // They alone are the order: what is known of the sender stays as it is for the next.
  useEntered(useDraft(transferDetails));
  const sending = useRequest(useActions().WesternUnionSendConfirm);
  const { sender, beneficiary, amount, charge, total } = order;
  return (
    <ClientsConfirmation
      sender={sender}
      beneficiary={beneficiary}
      onSender={() => navigate('WesternSenderSummary', { sender, form: false })}
      onBeneficiary={() => navigate('WesternBeneficiarySummary', { beneficiary, beneficiaryForm: false })}
      rows={[
        ['Partner', 'Western Union'],
        ['Currency', 'Philippine Peso'],
        ['Amount', pesos(amount)],
      ]}
      fees={[['Charge', charged(charge)]]}
      total={pesos(total)}
      asksPassword
      request={sending}
      onConfirm={(password) => sending.ask(order, password)}
      onCancel={closeFlow}
    />
  );
}

/** For a transfer that is complete at once. Nothing opens it. */
export const Receipt = () => <SendReceipt partner="Western Union" newTransaction={to('WesternUnion')} />;
