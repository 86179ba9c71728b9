import type { ComponentType } from 'react';

import { featureStack, type FeatureRoute } from '../../components/stack/featureStack';
import type { SendMoneyRoutes } from './routes';

export { sendmoney } from './reducer';

const title = 'Send Money';

export const SendMoneyNavigator = featureStack<SendMoneyRoutes>({
  SendMoney: { title, screen: () => import('./components/SendMoney') },
  ...transfer('SendToVelmoraPay', title, () => import('./transfers/velmoraPay')),
  ...transfer('SendToGCash', 'GCash', () => import('./transfers/gcash')),
  ...transfer('SendToPayMaya', 'PayMaya', () => import('./transfers/payMaya')),
  ConvertToLoadWallet: { title: 'Convert to Load Fund', screen: loadWallet('Entry') },
  ConvertToLoadWalletSummary: { title: 'Convert to Load Fund', screen: loadWallet('Confirmation') },
  ConvertToLoadWalletSuccess: { headerShown: false, screen: loadWallet('Receipt') },
  ForexRates: { title, screen: () => import('./components/forexrates/ForexRates') },
  QRScanner: { title: 'QR Scanner', screen: () => import('./components/camera/CameraScreen') },

  CreditToBank: { title, screen: bankCredit('SenderSearch') },
  CreditToBankSenderSummary: { title, screen: bankCredit('SenderSummary') },
  SelectBeneficiary: { title, screen: bankCredit('BeneficiarySearch') },
  CreditToBankBeneficiarySummary: { title, screen: bankCredit('BeneficiarySummary') },
  TransactionSummary: { title, screen: bankCredit('Confirmation') },
  CTBSuccess: { headerShown: false, screen: bankCredit('Receipt') },
  CreditToBankSenderDetails: { title, screen: bankCredit('SenderForm') },
  CreditToBankBeneficiaryForm: { title, screen: bankCredit('BeneficiaryForm') },
  CreditToBankSenderID: { title, screen: bankCredit('Details') },

  VelmoraPadala: { screen: () => import('./components/clientsend/PartnerPicker') },
  VevedozidodSenderDetails: { screen: padala('SenderSearch') },
  SenderSummary: { title, screen: padala('SenderSummary') },
  BeneficiaryDetails: { title, screen: padala('BeneficiarySearch') },
  BeneficiarySummary: { title, screen: padala('BeneficiarySummary') },
  FinalSummary: { title, screen: padala('Confirmation') },
  VudevPadalaSuccess: { headerShown: false, screen: padala('Receipt') },
  SenderForm: { screen: padala('SenderForm') },
  BeneficiaryForm: { screen: padala('BeneficiaryForm') },
  SenderID: { title, screen: padala('Details') },

  WesternUnion: { title, screen: westernUnion('SenderSearch') },
  WesternSenderForm: { title, screen: westernUnion('SenderForm') },
  WesternSenderSummary: { title, screen: westernUnion('SenderSummary') },
  WesternBeneficiaryDetails: { title, screen: westernUnion('BeneficiarySearch') },
  IdentificationDetails: { title, screen: westernUnion('AnyBeneficiarySearch') },
  WesternBeneficiaryForm: { title, screen: westernUnion('BeneficiaryForm') },
  WesternBeneficiarySummary: { title, screen: westernUnion('BeneficiarySummary') },
  WesternSenderID: { title, screen: westernUnion('Identification') },
  AddtionalInformation: { title, screen: westernUnion('Information') },
  TransactionDetails: { title, screen: westernUnion('Details') },
  WesternFinalSummary: { title, screen: westernUnion('Confirmation') },
  WesternUnionPending: { title, screen: westernUnion('Pending') },
  WesternSuccess: { headerShown: false, screen: westernUnion('Receipt') },

  VelmoraPayToMaya: { title, screen: maya('SenderSearch') },
  MayaBeneficiaryDetails: { title, screen: maya('BeneficiarySearch') },
  MayaSenderSummary: { title, screen: maya('SenderSummary') },
  MayaBeneficiarySummary: { title, screen: maya('BeneficiarySummary') },
  MayaSenderForm: { title, screen: () => import('./components/maya/MayaSenderForm') },
  MayaBeneficiaryForm: { title, screen: () => import('./components/maya/MayaBeneficiaryForm') },
  CheckStatus: { title, screen: () => import('./components/maya/CheckStatus') },
  MayaSenderID: { title, screen: () => import('./components/maya/MayaSenderID') },
  MayaFinalSummary: { title, screen: () => import('./components/maya/MayaFinalSummary') },
  VelmoraPayPadalaUploadID: { title: 'Remittance', screen: maya('IdUpload') },

  VudevToCebuana: { title, screen: () => import('./components/cebuana/CebuanaMenu') },
  CebuanaClientList: { title, screen: cebuana('SenderSearch') },
  CebuaneSenderForm: { title, screen: cebuana('SenderForm') },
  CebuanaSenderSummary: { title, screen: cebuana('SenderSummary') },
  CebuanaBeneficiaryDetails: { title, screen: cebuana('BeneficiarySearch') },
  CebuanaBeneficiaryForm: { title, screen: cebuana('BeneficiaryForm') },
  CebuanaBeneficiarySummary: { title, screen: cebuana('BeneficiarySummary') },
  CebuanaSummary: { title, screen: cebuana('Summary') },
  CebuanaAmountCurrency: { title, screen: cebuana('Details') },
  CebuanaTotalSummary: { title, screen: cebuana('Confirmation') },
  CebuanaEmailVerification: { title, screen: cebuana('Verification') },
  CebuanaSuccess: { headerShown: false, screen: cebuana('Receipt') },
  CebuanaPending: { title, screen: cebuana('Pending') },
  CebuanaCancel: { title, screen: cebuana('Cancelled') },
  CebuanaCheckReference: { title, screen: cebuana('CheckReference') },
  CebuanaCancellation: { title, screen: cebuana('Cancellation') },
  CebuanaRefund: { title, screen: cebuana('Refund') },
  CebuanaAmendment: { title, screen: cebuana('Amendment') },
  AddCebuanaBeneficiary: { title, screen: cebuana('AmendmentForm') },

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

function loadWallet(name: keyof typeof import('./transfers/loadWallet')) {
  return async () => ({ default: (await import('./transfers/loadWallet'))[name] });
}

function bankCredit(name: keyof typeof import('./clientSends/bankCredit')) {
  return async () => ({ default: (await import('./clientSends/bankCredit'))[name] });
}

function padala(name: keyof typeof import('./clientSends/padala')) {
  return async () => ({ default: (await import('./clientSends/padala'))[name] });
}

function westernUnion(name: keyof typeof import('./clientSends/westernUnion')) {
  return async () => ({ default: (await import('./clientSends/westernUnion'))[name] });
}

function cebuana(name: keyof typeof import('./clientSends/cebuana')) {
  return async () => ({ default: (await import('./clientSends/cebuana'))[name] });
}

function maya(name: keyof typeof import('./clientSends/maya')) {
  return async () => ({ default: (await import('./clientSends/maya'))[name] });
}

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
    [name]: { title, screen: async () => ({ default: (await load()).Entry }) },
    [`${name}Confirmation`]: { title, screen: async () => ({ default: (await load()).Confirmation }) },
    [`${name}Success`]: { headerShown: false, screen: async () => ({ default: (await load()).Receipt }) },
  };
}
