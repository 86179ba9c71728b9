import type { CebuanaBeneficiary, CebuanaSender } from '../../flows/clients/cebuana';
import type { RemittanceClient } from '../../flows/clients/RemittanceClient';
import type { TarvoTransaction } from '../../flows/clients/tarvo';
import type { BeneficiaryDetails, ForBoth, ForSender, SenderDetails } from '../../flows/clients/routes';
import type { Start } from '../../flows/westernUnion/routes';
import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';
import type { PricedCredit } from './components/clientsend/bankOrder';
import type { CebuanaClients, PricedCebuana, SentCebuana } from './records/cebuana';
import type { PricedPadala, SentForClient } from './records/clientOrder';
import type { Converted, ForexQuote, SentForex, SentFund } from './records/forex';
import type { MayaQuote, SmartmoneyBeneficiary, SmartmoneySender } from './records/maya';
import type {
  ChargesQuote,
  EWallet,
  eWallets,
  LoadWalletOrder,
  SentCharged,
  SentToLoadWallet,
  SentToMember,
  WalletCheck,
} from './records/transfers';
import type {
  IdentifiedOrder,
  InformedOrder,
  PricedWesternOrder,
  SentThroughWestern,
} from './records/westernUnion';

/** Where a held send is released later, by its number if that is known. */
interface Release extends Plain {
  trackno?: string;
}

/** What a flow without a receipt has done, told over the menu. */
export interface Notice {
  message: string;
}

/** Where a transfer is entered, and the routes of its confirmation and receipt. */
type Transfer<Name extends string, Quote, Sent> = Record<Name, Plain> &
  Record<`${Name}Confirmation`, { quote: Quote }> &
  Record<`${Name}Success`, { sent: Sent }>;

/** Where the member sends from a wallet in a foreign currency. */
export type FundForm = 'AedFund' | 'QatarFund' | 'SgdFund' | 'HkdFund' | 'MyrFund';

export interface SendMoneyRoutes
  extends
    Transfer<'SendToVelmoraPay', WalletCheck, SentToMember>,
    Transfer<(typeof eWallets)[EWallet]['route'], ChargesQuote, SentCharged>,
    Record<FundForm, Plain>,
    Record<`${FundForm}Success`, { sent: SentFund }> {
  SendMoney: { notice?: Notice };
  ConvertToLoadWallet: Plain;
  ConvertToLoadWalletSummary: { quote: LoadWalletOrder };
  ConvertToLoadWalletSuccess: { sent: SentToLoadWallet };
  ForexRates: Plain;
  QRScanner: Plain;

  CreditToBank: Plain;
  CreditToBankSenderDetails: Plain;
  CreditToBankSenderSummary: SenderDetails;
  SelectBeneficiary: ForSender;
  CreditToBankBeneficiaryForm: ForSender;
  CreditToBankBeneficiarySummary: BeneficiaryDetails;
  CreditToBankSenderID: ForBoth;
  TransactionSummary: { credit: PricedCredit };
  CTBSuccess: { sent: SentForClient };

  VelmoraPadala: Plain;
  VevedozidodSenderDetails: Plain;
  SenderForm: Plain;
  SenderSummary: SenderDetails;
  BeneficiaryDetails: ForSender;
  BeneficiaryForm: ForSender;
  BeneficiarySummary: BeneficiaryDetails;
  SenderID: ForBoth;
  FinalSummary: { padala: PricedPadala };
  VudevPadalaSuccess: { sent: SentForClient };

  WesternUnion: Start;
  WesternSenderForm: Plain;
  WesternSenderSummary: SenderDetails;
  WesternBeneficiaryDetails: ForSender;
  IdentificationDetails: ForSender;
  WesternBeneficiaryForm: ForSender;
  WesternBeneficiarySummary: BeneficiaryDetails;
  WesternSenderID: ForBoth;
  AddtionalInformation: { order: IdentifiedOrder };
  TransactionDetails: { order: InformedOrder };
  WesternFinalSummary: { order: PricedWesternOrder };
  WesternUnionPending: { sent: SentThroughWestern };
  WesternSuccess: { sent: SentForClient };

  VelmoraPayToMaya: Plain;
  MayaBeneficiaryDetails: { sender?: SmartmoneySender };
  MayaSenderSummary: { sender?: RemittanceClient; form?: boolean };
  MayaBeneficiarySummary: {
    beneficiary?: RemittanceClient;
    beneficiaryForm?: boolean;
    service?: string;
    sender?: SmartmoneySender;
  };
  MayaSenderForm: Plain;
  MayaBeneficiaryForm: Plain;
  CheckStatus: Release;
  MayaSenderID: { sender: SmartmoneySender; beneficiary: SmartmoneyBeneficiary };
  MayaFinalSummary: { quote: MayaQuote };
  VelmoraPayPadalaUploadID: { sender: SmartmoneySender };

  VudevToCebuana: Plain;
  CebuanaClientList: Plain;
  CebuaneSenderForm: Plain;
  CebuanaSenderSummary: { sender: CebuanaSender };
  CebuanaBeneficiaryDetails: { sender: CebuanaSender };
  CebuanaBeneficiaryForm: { sender: CebuanaSender };
  CebuanaBeneficiarySummary: { beneficiary: CebuanaBeneficiary };
  CebuanaSummary: CebuanaClients;
  CebuanaAmountCurrency: CebuanaClients;
  CebuanaTotalSummary: { order: PricedCebuana };
  CebuanaEmailVerification: { held: SentCebuana };
  CebuanaSuccess: { sent: SentCebuana };
  CebuanaPending: { sent: SentCebuana };
  CebuanaCancel: { sent: SentCebuana };
  CebuanaCheckReference: Release;
  CebuanaCancellation: Plain;
  CebuanaRefund: Plain;
  CebuanaAmendment: Plain;
  AddCebuanaBeneficiary: { sender: CebuanaSender };

  TarvoCashIn: Plain;
  TarvoCashInSuccess: { transaction: TarvoTransaction; number?: string };
  TarvoCashInFinalSummary: { transaction: TarvoTransaction };
  ForexVudev: Plain;
  ForexVudevTransaction: { quote: ForexQuote };
  ForexVudevSuccess: { sent: SentForex };
  VudevConversion: { converted?: Converted };
}

export const { to, navigate, startAgain } = within('SendMoneyNavigator');
