import type { TarvoTransaction } from '../../flows/clients/tarvo';
import type { Plain } from '../../navigation/routes';
import type { FoundRemittance } from './requests/cebuana';
import type { IRemittance } from './requests/iRemit';
import type { Padala } from './requests/padala';
import type { TarvoAccount } from './requests/tarvo';

interface TarvoPayout {
  transaction: TarvoTransaction;
  account: TarvoAccount;
}

export interface RemittanceRoutes {
  Remittance: Plain;

  VelmoraPayPadalaPayout: Plain;
  VelmoraPayPadalaSummary: { remittance: Padala };
  VelmoraPayPadalaUploadID: { remittance: Padala };
  VelmoraPayPadalaSuccess: { remittance: Padala; number?: string };

  IRemit: Plain;
  IRemitSubmit: { remittance: IRemittance };
  IRemitUploadID: { remittance: IRemittance };
  IRemitSuccess: { remittance: IRemittance; number?: string };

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

  WesternUnionPayout: Plain;
  WesternUnionPayoutBeneficiaryDetails: Plain;
  WesternUnionPayoutSenderForm: Plain;
  WesternUnionPayoutBeneficiaryForm: Plain;
  WesternUnionPayoutTransactionDetails: Plain;
  WesternUnionPayoutSenderID: Plain;
  WesternUnionPayoutFinalSummary: Plain;
  WesternUnionPayoutBeneficiarySummary: Plain;
  WesternUnionPayoutSenderSummary: Plain;
  WesternUnionPayoutSuccess: Plain;
  WesternUnionPayoutTransactionSummary: Plain;
}
