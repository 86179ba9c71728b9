import { clientScreens } from '../../../flows/clients/clientScreens';
import { transactionOTP as TransactionOTP } from '../../../flows/payment/transactionOTP';
import { useOtpGate } from '../../../flows/payment/useOtpGate';
import { NavigationService } from '../../../navigation/NavigationService';
import { withParams } from '../../../navigation/withParams';
import { PadalaDetails } from '../components/clientsend/PadalaDetails';
import { padalaOrder } from '../components/clientsend/padalaOrder';
import { SendConfirmation } from '../components/clientsend/SendConfirmation';
import { SendReceipt } from '../components/clientsend/SendReceipt';
import type { PricedPadala } from '../records/clientOrder';
import { useActions } from '../requests';
import { navigate, type SendMoneyRoutes, startAgain, to } from '../routes';

const partner = 'Velmora Padala';
const title = 'Send Money';

const { BeneficiarySearch: Beneficiaries, ...clients } = clientScreens<PricedPadala>({
  service: 'VelmoraPay Padala',
  logo: 'qrx',
  Sender: { search: { isEmptiedByNext: true, onCancel: () => startAgain('SendMoney') }, partner },
  Beneficiary: { search: { onCancel: NavigationService.goBack }, partner },
  tellsPlainly: true,
  drafts: { order: padalaOrder },
  useRequests: () => {
    const { searchClient, addClient } = useActions();
    return {
      find: searchClient,
      // Here the network keeps mobile numbers as they are dialled at home.
      register: (client) => addClient({ ...client, mobileno: `0${client.mobileno}` }),
    };
  },
  open: {
    senderSearch: () => navigate('VevedozidodSenderDetails', { title: partner }),
    senderForm: () => navigate('SenderForm', { title }),
    senderSummary: (shown) => navigate('SenderSummary', shown),
    beneficiarySearch: (shown) => navigate('BeneficiaryDetails', shown),
    beneficiaryForm: (shown) => navigate('BeneficiaryForm', { title, ...shown }),
    beneficiarySummary: (shown) => navigate('BeneficiarySummary', shown),
    next: (shown) => navigate('SenderID', { title, ...shown }),
  },
});

export const { SenderSearch, SenderForm, SenderSummary, BeneficiaryForm, BeneficiarySummary } = clients;

/** The code gate stands here, so that nobody gives an ID and a password in vain. */
export function BeneficiarySearch() {
  const gate = useOtpGate(useActions());
  return (
    <>
      <Beneficiaries
        isBusy={gate.isBusy}
        onGoOn={(goOn, empty) =>
          gate.enter(() => {
            empty();
            goOn();
          })
        }
      />
      <TransactionOTP {...gate.dialog} />
    </>
  );
}

export const Details = withParams(PadalaDetails, 'sender', 'beneficiary');

export const Confirmation = withParams(PadalaConfirmation, 'padala');

function PadalaConfirmation({ padala }: SendMoneyRoutes['FinalSummary']) {
  const { sendVudevPadalaConfirm } = useActions();
  const { sender, beneficiary } = padala;
  return (
    <SendConfirmation
      partner={partner}
      order={padala}
      entered={padalaOrder}
      send={sendVudevPadalaConfirm}
      onSender={() => navigate('SenderSummary', { sender, form: false })}
      onBeneficiary={() => navigate('BeneficiarySummary', { beneficiary, beneficiaryForm: false })}
    />
  );
}

export const Receipt = () => (
  <SendReceipt partner={partner} newTransaction={to('VevedozidodSenderDetails')} />
);
