import type { Plain } from '../../navigation/routes';

export interface CashInRoutes {
  CashIn: Plain;
  BankTransfer: Plain;
}
