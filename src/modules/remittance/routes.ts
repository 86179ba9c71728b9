import type { Id } from '../../api/answers';
import type { FoundRemittance } from '../../flows/clients/cebuana';
import type { TarvoTransaction } from '../../flows/clients/tarvo';
import type { BeneficiaryDetails, ForBoth, ForSender, SenderDetails } from '../../flows/clients/routes';
import type { Start } from '../../flows/westernUnion/routes';
import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';
import type {
  DetailedPayout,
  FiledPayout,
  IdentifiedPayout,
  IRemittance,
  Padala,
  TarvoAccount,
  WesternUnionPayoutDetails,
} from './records';

interface TarvoPayout {
  transaction: TarvoTransaction;
  account: TarvoAccount;
}

export interface RemittanceRoutes {
  Remittance: Plain;

  VelmoraPayPadalaPayout: Plain;
  VelmoraPayPadalaSummary: { remittance: Padala };
  VelmoraPayPadalaUploadID: { remittance: Padala; birthdate: string };
  VelmoraPayPadalaSuccess: { remittance: Padala; number?: string };

  IRemit: Plain;
  IRemitSubmit: { remittance: IRemittance };
  IRemitUploadID: { remittance: IRemittance; birthdate: string };
  IRemitSuccess: { remittance: IRemittance; number: Id };

  Cebuana: Plain;
  CebuanaReference: Plain;
  CebuanaUploadId: { remittance: FoundRemittance };
  CebuanaSuccessPayout: { remittance: FoundRemittance };
  CebuanaPod: Plain;

  TarvoCashOut: Plain;
  TarvoId: { transaction: TarvoTransaction };
  TarvoAddId: Plain;
  TarvoAccountDetails: TarvoPayout;
  TarvoFinalSummary: TarvoPayout;
  TarvoCashOutSuccess: { transaction: TarvoTransaction; number?: string };

  WesternUnionPayout: Start;
  WesternUnionPayoutSenderForm: Plain;
  WesternUnionPayoutSenderSummary: SenderDetails;
  WesternUnionPayoutBeneficiaryDetails: ForSender;
  WesternUnionPayoutBeneficiaryForm: ForSender;
  WesternUnionPayoutBeneficiarySummary: BeneficiaryDetails;
  WesternUnionPayoutTransactionDetails: ForBoth;
  WesternUnionPayoutSenderID: { payout: DetailedPayout };
  WesternUnionPayoutFinalSummary: { payout: IdentifiedPayout };
  WesternUnionPayoutTransactionSummary: { details: WesternUnionPayoutDetails };
  WesternUnionPayoutSuccess: { filed: FiledPayout };
}

export const { to, navigate, startAgain } = within('RemittanceNavigator');
