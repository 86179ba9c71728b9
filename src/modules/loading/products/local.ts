import { pesos, type Amount } from '../../../money';
import { mobileVerification } from '../mobileVerification';
import type { PlanTab } from '../plans';

/** What the products of the Philippine telcos have in common. */
export const local = {
  /** the load wallet */
  wallet: 1,
  tab: ({ category }: PlanTab) => ({ id: category, title: category }),
  idOf: ({ plancode }: { plancode: string }) => plancode,
  unchosen: 'Please select plancode',
  amount: price,
  fee: pesos(0),
  total: price,
  number: { isInvalid: mobileVerification, message: 'Invalid Number' },
};

function price({ amount }: { amount: Amount }) {
  return pesos(amount);
}
