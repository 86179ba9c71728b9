import { clientScreens } from '../../../flows/clients/clientScreens';
import { NavigationService } from '../../../navigation/NavigationService';
import { withParams } from '../../../navigation/withParams';
import { BankDetails } from '../components/clientsend/BankDetails';
import { bankOrder, type PricedCredit } from '../components/clientsend/bankOrder';
import { SendConfirmation } from '../components/clientsend/SendConfirmation';
import { SendReceipt } from '../components/clientsend/SendReceipt';
import { useActions } from '../requests';
import { accountOf } from '../requests/bank';
import { navigate, type SendMoneyRoutes, to } from '../routes';

const search = { keepsChoice: true, resultTitle: 'Search results', onCancel: NavigationService.goBack };

export const {
  SenderSearch,
  SenderForm,
  SenderSummary,
  BeneficiarySearch,
  BeneficiaryForm,
  BeneficiarySummary,
} = clientScreens<PricedCredit>({
  service: 'Credit to Bank',
  logo: 'banktransfer',
  Sender: { search: { ...search, missing: 'Must select a sender.' }, partner: 'Credit To Bank' },
  Beneficiary: { search: { ...search, missing: 'Must select a beneficiary.' }, partner: 'Credit to Bank' },
  hasSenderTitle: true,
  tellsPlainly: true,
  drafts: { order: bankOrder },
  useRequests: () => {
    const { searchClient, addClient } = useActions();
    return { find: searchClient, register: addClient };
  },
  open: {
    senderSearch: () => navigate('CreditToBank', { title: 'Credit to Bank' }),
    senderForm: () => navigate('CreditToBankSenderDetails'),
    senderSummary: (shown) => navigate('CreditToBankSenderSummary', shown),
    beneficiarySearch: (shown) => navigate('SelectBeneficiary', shown),
    beneficiaryForm: (shown) => navigate('CreditToBankBeneficiaryForm', shown),
    beneficiarySummary: (shown) => navigate('CreditToBankBeneficiarySummary', shown),
    next: (shown) => navigate('CreditToBankSenderID', shown),
  },
});

export const Details = withParams(BankDetails, 'sender', 'beneficiary');

export const Confirmation = withParams(BankCreditConfirmation, 'credit');

function BankCreditConfirmation({ credit }: SendMoneyRoutes['TransactionSummary']) {
  const { sendConfirmCTB } = useActions();
  const { sender, beneficiary } = credit;
  return (
    <SendConfirmation
      partner="Credit To Bank"
      account={accountOf(credit)}
      order={credit}
      entered={bankOrder}
      send={sendConfirmCTB}
      onSender={() => navigate('CreditToBankSenderSummary', { sender, form: false })}
      onBeneficiary={() =>
        navigate('CreditToBankBeneficiarySummary', { beneficiary, beneficiaryForm: false })
      }
    />
  );
}

export const Receipt = () => <SendReceipt partner="Credit to Bank" newTransaction={to('CreditToBank')} />;
