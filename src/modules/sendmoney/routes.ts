import type { Plain } from '../../navigation/routes';
import type {
  ChargesQuote,
  LoadWalletOrder,
  SentCharged,
  SentToMember,
  SentToLoadWallet,
  WalletCheck,
} from './requests/transfers';

export interface SendMoneyRoutes {
  SendMoney: Plain;
  SendToVelmoraPay: Plain;
  SendToVelmoraPayConfirmation: { quote: WalletCheck };
  SendToVelmoraPaySuccess: { sent: SentToMember };
  SendToGCash: Plain;
  SendToGCashConfirmation: { quote: ChargesQuote };
  SendToGCashSuccess: { sent: SentCharged };
  SendToPayMaya: Plain;
  SendToPayMayaConfirmation: { quote: ChargesQuote };
  SendToPayMayaSuccess: { sent: SentCharged };
  ConvertToLoadWallet: Plain;
  ConvertToLoadWalletSummary: { quote: LoadWalletOrder };
  ConvertToLoadWalletSuccess: { sent: SentToLoadWallet };
  ForexRates: Plain;
  QRScanner: Plain;

  CreditToBank: Plain;
  CreditToBankSenderSummary: Plain;
  CreditToBankSenderDetails: Plain;
  SelectBeneficiary: Plain;
  CreditToBankBeneficiaryForm: Plain;
  CreditToBankBeneficiarySummary: Plain;
  CreditToBankSenderID: Plain;
  BeneficiaryDetails: Plain;
  SenderID: Plain;
  SenderSummary: Plain;
  BeneficiarySummary: Plain;
  FinalSummary: Plain;
  VelmoraPadala: Plain;
  VevedozidodSenderDetails: Plain;
  SenderForm: Plain;
  BeneficiaryForm: Plain;
  TransactionSummary: Plain;
  CTBSuccess: Plain;
  VudevPadalaSuccess: Plain;

  WesternUnion: Plain;
  WesternSenderID: Plain;
  WesternSenderSummary: Plain;
  WesternBeneficiarySummary: Plain;
  WesternFinalSummary: Plain;
  WesternSenderForm: Plain;
  WesternBeneficiaryForm: Plain;
  WesternBeneficiaryDetails: Plain;
  WesternSuccess: Plain;
  WesternUnionPending: Plain;
  IdentificationDetails: Plain;
  AddtionalInformation: Plain;
  TransactionDetails: Plain;

  VelmoraPayToMaya: Plain;
  MayaBeneficiaryDetails: Plain;
  MayaSenderSummary: Plain;
  MayaBeneficiarySummary: Plain;
  MayaSenderForm: Plain;
  MayaBeneficiaryForm: Plain;
  CheckStatus: Plain;
  MayaSenderID: Plain;
  MayaFinalSummary: Plain;
  VelmoraPayPadalaUploadID: Plain;

  VudevToCebuana: Plain;
  CebuanaClientList: Plain;
  CebuaneSenderForm: Plain;
  CebuanaBeneficiaryDetails: Plain;
  CebuanaBeneficiaryForm: Plain;
  CebuanaSenderSummary: Plain;
  CebuanaBeneficiarySummary: Plain;
  CebuanaSummary: Plain;
  CebuanaAmountCurrency: Plain;
  CebuanaTotalSummary: Plain;
  CebuanaAmendment: Plain;
  AddCebuanaBeneficiary: Plain;
  CebuanaCancellation: Plain;
  CebuanaRefund: Plain;
  CebuanaPending: Plain;
  CebuanaCancel: Plain;
  CebuanaCheckReference: Plain;
  CebuanaEmailVerification: Plain;
  CebuanaSuccess: Plain;

  AedFund: Plain;
  AedFundSuccess: Plain;
  QatarFund: Plain;
  QatarFundSuccess: Plain;
  SgdFund: Plain;
  SgdFundSuccess: Plain;
  HkdFund: Plain;
  HkdFundSuccess: Plain;
  MyrFund: Plain;
  MyrFundSuccess: Plain;
  TarvoCashIn: Plain;
  TarvoCashInSuccess: Plain;
  TarvoCashInFinalSummary: Plain;
  ForexVudev: Plain;
  ForexVudevTransaction: Plain;
  ForexVudevSuccess: Plain;
  VudevConversion: Plain;
}
