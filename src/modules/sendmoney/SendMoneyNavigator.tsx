import { featureStack, routesOf } from '../../components/stack/featureStack';
import { oneOf } from '../../components/stack/lazyScreen';
import type { SendMoneyRoutes } from './routes';

export { sendmoney } from './reducer';

const title = 'Send Money';

const transfer = { Entry: '', Confirmation: 'Confirmation', Receipt: { bare: 'Success' } } as const;
const fund = { Form: '', Receipt: { bare: 'Success' } } as const;

const bankCredit = () => import('./clientSends/bankCredit');
const padala = () => import('./clientSends/padala');
const westernUnion = () => import('./clientSends/westernUnion');
const cebuana = () => import('./clientSends/cebuana');
const maya = () => import('./clientSends/maya');
const tarvo = () => import('./clientSends/tarvo');

export const SendMoneyNavigator = featureStack<SendMoneyRoutes>({
  SendMoney: { title, screen: () => import('./components/SendMoney') },
  ...routesOf('SendToVelmoraPay', title, () => import('./transfers/velmoraPay'), transfer),
  ...routesOf('SendToGCash', 'GCash', () => import('./transfers/gcash'), transfer),
  ...routesOf('SendToPayMaya', 'PayMaya', () => import('./transfers/payMaya'), transfer),
  ...routesOf('ConvertToLoadWallet', 'Convert to Load Fund', () => import('./transfers/loadWallet'), {
    ...transfer,
    Confirmation: 'Summary',
  }),
  ForexRates: { title, screen: () => import('./components/forexrates/ForexRates') },
  QRScanner: { title: 'QR Scanner', screen: () => import('./components/camera/CameraScreen') },

  CreditToBank: { title, screen: oneOf(bankCredit, 'SenderSearch') },
  CreditToBankSenderSummary: { title, screen: oneOf(bankCredit, 'SenderSummary') },
  SelectBeneficiary: { title, screen: oneOf(bankCredit, 'BeneficiarySearch') },
  CreditToBankBeneficiarySummary: { title, screen: oneOf(bankCredit, 'BeneficiarySummary') },
  TransactionSummary: { title, screen: oneOf(bankCredit, 'Confirmation') },
  CTBSuccess: { headerShown: false, screen: oneOf(bankCredit, 'Receipt') },
  CreditToBankSenderDetails: { title, screen: oneOf(bankCredit, 'SenderForm') },
  CreditToBankBeneficiaryForm: { title, screen: oneOf(bankCredit, 'BeneficiaryForm') },
  CreditToBankSenderID: { title, screen: oneOf(bankCredit, 'Details') },

  VelmoraPadala: { title, screen: () => import('./components/clientsend/PartnerPicker') },
  VevedozidodSenderDetails: { title, screen: oneOf(padala, 'SenderSearch') },
  SenderSummary: { title, screen: oneOf(padala, 'SenderSummary') },
  BeneficiaryDetails: { title, screen: oneOf(padala, 'BeneficiarySearch') },
  BeneficiarySummary: { title, screen: oneOf(padala, 'BeneficiarySummary') },
  FinalSummary: { title, screen: oneOf(padala, 'Confirmation') },
  VudevPadalaSuccess: { headerShown: false, screen: oneOf(padala, 'Receipt') },
  SenderForm: { screen: oneOf(padala, 'SenderForm') },
  BeneficiaryForm: { screen: oneOf(padala, 'BeneficiaryForm') },
  SenderID: { title, screen: oneOf(padala, 'Details') },

  WesternUnion: { title, screen: oneOf(westernUnion, 'SenderSearch') },
  WesternSenderForm: { title, screen: oneOf(westernUnion, 'SenderForm') },
  WesternSenderSummary: { title, screen: oneOf(westernUnion, 'SenderSummary') },
  WesternBeneficiaryDetails: { title, screen: oneOf(westernUnion, 'BeneficiarySearch') },
  IdentificationDetails: { title, screen: oneOf(westernUnion, 'AnyBeneficiarySearch') },
  WesternBeneficiaryForm: { title, screen: oneOf(westernUnion, 'BeneficiaryForm') },
  WesternBeneficiarySummary: { title, screen: oneOf(westernUnion, 'BeneficiarySummary') },
  WesternSenderID: { title, screen: oneOf(westernUnion, 'Identification') },
  AddtionalInformation: { title, screen: oneOf(westernUnion, 'Information') },
  TransactionDetails: { title, screen: oneOf(westernUnion, 'Details') },
  WesternFinalSummary: { title, screen: oneOf(westernUnion, 'Confirmation') },
  WesternUnionPending: { title, screen: oneOf(westernUnion, 'Pending') },
  WesternSuccess: { headerShown: false, screen: oneOf(westernUnion, 'Receipt') },

  VelmoraPayToMaya: { title, screen: oneOf(maya, 'SenderSearch') },
  MayaBeneficiaryDetails: { title, screen: oneOf(maya, 'BeneficiarySearch') },
  MayaSenderSummary: { title, screen: oneOf(maya, 'SenderSummary') },
  MayaBeneficiarySummary: { title, screen: oneOf(maya, 'BeneficiarySummary') },
  MayaSenderForm: { title, screen: oneOf(maya, 'SenderForm') },
  MayaBeneficiaryForm: { title, screen: oneOf(maya, 'BeneficiaryForm') },
  CheckStatus: { title, screen: oneOf(maya, 'CheckStatus') },
  MayaSenderID: { title, screen: oneOf(maya, 'Details') },
  MayaFinalSummary: { title, screen: oneOf(maya, 'Confirmation') },
  VelmoraPayPadalaUploadID: { title: 'Remittance', screen: oneOf(maya, 'IdUpload') },

  VudevToCebuana: { title, screen: () => import('./components/cebuana/CebuanaMenu') },
  CebuanaClientList: { title, screen: oneOf(cebuana, 'SenderSearch') },
  CebuaneSenderForm: { title, screen: oneOf(cebuana, 'SenderForm') },
  CebuanaSenderSummary: { title, screen: oneOf(cebuana, 'SenderSummary') },
  CebuanaBeneficiaryDetails: { title, screen: oneOf(cebuana, 'BeneficiarySearch') },
  CebuanaBeneficiaryForm: { title, screen: oneOf(cebuana, 'BeneficiaryForm') },
  CebuanaBeneficiarySummary: { title, screen: oneOf(cebuana, 'BeneficiarySummary') },
  CebuanaSummary: { title, screen: oneOf(cebuana, 'Summary') },
  CebuanaAmountCurrency: { title, screen: oneOf(cebuana, 'Details') },
  CebuanaTotalSummary: { title, screen: oneOf(cebuana, 'Confirmation') },
  CebuanaEmailVerification: { title, screen: oneOf(cebuana, 'Verification') },
  CebuanaSuccess: { headerShown: false, screen: oneOf(cebuana, 'Receipt') },
  CebuanaPending: { title, screen: oneOf(cebuana, 'Pending') },
  CebuanaCancel: { title, screen: oneOf(cebuana, 'Cancelled') },
  CebuanaCheckReference: { title, screen: oneOf(cebuana, 'CheckReference') },
  CebuanaCancellation: { title, screen: oneOf(cebuana, 'Cancellation') },
  CebuanaRefund: { title, screen: oneOf(cebuana, 'Refund') },
  CebuanaAmendment: { title, screen: oneOf(cebuana, 'Amendment') },
  AddCebuanaBeneficiary: { title, screen: oneOf(cebuana, 'AmendmentForm') },

  ...routesOf('AedFund', 'Cash In • AED Fund ', async () => (await import('./funds')).aed, fund),
  ...routesOf('QatarFund', 'Cash In • Qatar Fund ', async () => (await import('./funds')).qatar, fund),
  ...routesOf('SgdFund', 'Cash In • SGD Fund ', async () => (await import('./funds')).sgd, fund),
  ...routesOf('HkdFund', 'Cash In • HKD Fund ', async () => (await import('./funds')).hkd, fund),
  ...routesOf('MyrFund', 'Cash In • MYR Fund ', async () => (await import('./funds')).myr, fund),
  TarvoCashIn: { title: 'Cash In • Tarvo Cash-In', screen: oneOf(tarvo, 'LookUp') },
  TarvoCashInFinalSummary: { title: 'Cash In • Tarvo Cash-In', screen: oneOf(tarvo, 'Confirmation') },
  TarvoCashInSuccess: { headerShown: false, screen: oneOf(tarvo, 'Receipt') },
  ForexVudev: {
    title: 'Forex Velmora Transfer',
    screen: () => import('./components/forexecash/ForexVudev'),
  },
  ForexVudevTransaction: {
    title: 'Forex Velmora Transfer',
    screen: () => import('./components/forexecash/ForexVudevTransaction'),
  },
  ForexVudevSuccess: {
    headerShown: false,
    screen: () => import('./components/forexecash/ForexVudevSuccess'),
  },
  VudevConversion: {
    title: 'Vudev Conversion',
    screen: () => import('./components/ecashconversion/VudevConversion'),
  },
});
