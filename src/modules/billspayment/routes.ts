import type { Plain } from '../../navigation/routes';
import type { Biller } from './requests';

export interface BillsPaymentRoutes {
  Bills: Plain;
  InputDetails: Plain & { biller: Biller };
}
