import { pesos, type Amount } from '../../../money';
import { mobileVerification } from '../mobileVerification';
import type { Id } from '../../../api/answers';
import type { PlanTab } from '../plans';

/** What the products of the Philippine telcos have in common. */
export const local = {
  /** the load wallet */
  wallet: 1,
  tab: ({ category }: PlanTab) => ({ id: category, title: category }),
  idOf: ({ plancode }: { plancode: Id }) => plancode,
  unchosen: 'Please select plancode',
  price: ({ amount }: { amount: Amount }) => amount,
  amount: total,
  fee: pesos(0),
  total,
  number: { isInvalid: mobileVerification, message: 'Invalid Number' },
};

function total({ amount }: { amount: Amount }) {
  return pesos(amount);
}
