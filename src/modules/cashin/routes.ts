import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';
import type { DepositChannel } from './channels';

/** A deposit that waits for its check, or has been through it. */
export interface FiledDeposit {
  bankName: string;
  amount: string;
  transnumber?: string;
}

export interface CashInRoutes {
  CashIn: Plain;
  BankTransfer: Plain;
  Wallets: Plain;
  Cards: Plain;
  CashinViaBank: DepositChannel;
  BankVerify: DepositChannel;
  BankTransPending: FiledDeposit;
  BankTransRejected: FiledDeposit;
  BankTransCancel: FiledDeposit;
  BankTransSuccess: Plain;
  Dragonpay: Plain;

  ViaOutlet: Plain;
  OutletSummary: { amount: string };
  /** `amount1` is without the fee, `totalamount` with it */
  OutletPending: { amount1: string; totalamount: string };
  OutletSuccess: { amount: string; transnumber?: string };
  CashinCards: Plain;
  CashinCustomerInfo: Plain;
}

export const { to, navigate } = within('CashInNavigator');
