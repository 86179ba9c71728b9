import type { ComponentType } from 'react';

import { featureStack, type FeatureRoute } from '../../components/stack/featureStack';
import { oneOf } from '../../components/stack/lazyScreen';
import type { SendMoneyRoutes } from './routes';

export { sendmoney } from './reducer';

const title = 'Send Money';

const loadWallet = () => import('./transfers/loadWallet');
const bankCredit = () => import('./clientSends/bankCredit');
const padala = () => import('./clientSends/padala');
const westernUnion = () => import('./clientSends/westernUnion');
const cebuana = () => import('./clientSends/cebuana');
const maya = () => import('./clientSends/maya');

export const SendMoneyNavigator = featureStack<SendMoneyRoutes>({
  SendMoney: { title, screen: () => import('./components/SendMoney') },
  ...transfer('SendToVelmoraPay', title, () => import('./transfers/velmoraPay')),
  ...transfer('SendToGCash', 'GCash', () => import('./transfers/gcash')),
  ...transfer('SendToPayMaya', 'PayMaya', () => import('./transfers/payMaya')),
  ConvertToLoadWallet: { title: 'Convert to Load Fund', screen: oneOf(loadWallet, 'Entry') },
  ConvertToLoadWalletSummary: { title: 'Convert to Load Fund', screen: oneOf(loadWallet, 'Confirmation') },
  ConvertToLoadWalletSuccess: { headerShown: false, screen: oneOf(loadWallet, 'Receipt') },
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

  VelmoraPadala: { screen: () => import('./components/clientsend/PartnerPicker') },
  VevedozidodSenderDetails: { screen: oneOf(padala, 'SenderSearch') },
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
  MayaSenderForm: { title, screen: () => import('./components/maya/MayaSenderForm') },
  MayaBeneficiaryForm: { title, screen: () => import('./components/maya/MayaBeneficiaryForm') },
  CheckStatus: { title, screen: () => import('./components/maya/CheckStatus') },
  MayaSenderID: { title, screen: () => import('./components/maya/MayaSenderID') },
  MayaFinalSummary: { title, screen: () => import('./components/maya/MayaFinalSummary') },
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

  AedFund: { title: 'Cash In • AED Fund ', screen: fund('aed', 'Form') },
  AedFundSuccess: { headerShown: false, screen: fund('aed', 'Receipt') },
  QatarFund: { title: 'Cash In • Qatar Fund ', screen: fund('qatar', 'Form') },
  QatarFundSuccess: { headerShown: false, screen: fund('qatar', 'Receipt') },
  SgdFund: { title: 'Cash In • SGD Fund ', screen: fund('sgd', 'Form') },
  SgdFundSuccess: { headerShown: false, screen: fund('sgd', 'Receipt') },
  HkdFund: { title: 'Cash In • HKD Fund ', screen: fund('hkd', 'Form') },
  HkdFundSuccess: { headerShown: false, screen: fund('hkd', 'Receipt') },
  MyrFund: { title: 'Cash In • MYR Fund ', screen: fund('myr', 'Form') },
  MyrFundSuccess: { headerShown: false, screen: fund('myr', 'Receipt') },
  TarvoCashIn: {
    title: 'Cash In • Tarvo Cash-In',
    screen: () => import('./components/tarvocashin/TarvoCashIn'),
  },
  TarvoCashInFinalSummary: {
    title: 'Cash In • Tarvo Cash-In',
    screen: () => import('./components/tarvocashin/TarvoCashInFinalSummary'),
  },
  TarvoCashInSuccess: {
    headerShown: false,
    screen: () => import('./components/tarvocashin/TarvoCashInSuccess'),
  },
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

function fund(currency: keyof typeof import('./funds'), screen: 'Form' | 'Receipt') {
  return async () => ({ default: (await import('./funds'))[currency][screen] });
}

type TransferScreens = Record<'Entry' | 'Confirmation' | 'Receipt', ComponentType>;

/** The routes of a transfer: its form, its confirmation and its receipt. */
function transfer<Name extends string>(
  name: Name,
  title: string,
  load: () => Promise<TransferScreens>,
): Record<Name | `${Name}Confirmation` | `${Name}Success`, FeatureRoute>;
function transfer(name: string, title: string, load: () => Promise<TransferScreens>) {
  return {
    [name]: { title, screen: oneOf(load, 'Entry') },
    [`${name}Confirmation`]: { title, screen: oneOf(load, 'Confirmation') },
    [`${name}Success`]: { headerShown: false, screen: oneOf(load, 'Receipt') },
  };
}
