import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';
import type { Bill, PaidBill } from './bill';
import type { Entries } from './billerFields';
import type { Biller, BillerGroup } from './billers';

export interface BillsPaymentRoutes {
  Bills: Plain;
  Recent: Plain;
  SaveBillers: Plain;
  BillerList: {
    /** the one to begin with, in place of all */
    category?: BillerGroup;
    /** The biller that is chosen and paid shall be saved. */
    isForSave?: boolean;
  };
  InputDetails: {
    biller: Biller;
    /** what the form starts with */
    entries?: Entries;
    isForSave?: boolean;
  };
  Summary: { bill: Bill };
  Success: { paid: PaidBill };
}

export const { to, navigate } = within('BillsPaymentNavigator');
