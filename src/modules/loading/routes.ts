import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';
import type {
  Bought,
  Choice,
  Destination,
  Operator,
  PlanTab,
  PrepaidCard,
  RegularPlan,
  SpecialPlan,
  TopUp,
  VoucherPlan,
  VoucherTab,
} from './plans';

/** Where a product's plan is picked, and the routes of its summary and receipt. */
type Product<Name extends string, Tab, Plan> = Record<Name, Plain> &
  Record<`${Name}Summary`, Choice<Tab, Plan>> &
  Record<`${Name}Complete`, Bought<Tab, Plan>>;

/** The products of telcos abroad. */
export type VoucherName = 'Etisalat' | 'UAE' | 'QATAR' | 'SGD' | 'HKD';

export interface BuyloadRoutes
  extends
    Product<'Regular', PlanTab, RegularPlan>,
    Product<'Special', PlanTab, SpecialPlan>,
    Product<'Prepaid', PlanTab, PrepaidCard>,
    Product<VoucherName, VoucherTab, VoucherPlan> {
  BuyLoad: Plain;
  Ding: Plain;
  Provider: Destination;
  PlanCodes: Destination & { operator: Operator };
  DingSummary: TopUp;
  DingSuccess: TopUp & { transnumber?: string };
}

export const { to, navigate } = within('BuyloadNavigator');
