import { carried, id, price, text, words, type Answered } from '../../api/answers';
import { centavos } from '../../money';

/** What the plans of one telco, or of one kind of card, have in common. */
export interface PlanTab {
  category: string;
  count: number;
}

export const regularPlan = { plancode: id, telcoCode: carried, telcoName: text, amount: price };
/** A load of a plain amount. */
export type RegularPlan = Answered<typeof regularPlan>;

export const specialPlan = {
  plancode: id,
  telcoCode: carried,
  TELCO: text,
  amount: price,
  description: words,
  /** with markup */
  inclusion: words,
};
/** A telco's promo. */
export type SpecialPlan = Answered<typeof specialPlan>;

export const prepaidCard = {
  plancode: id,
  'CATEGORY DESC': text,
  amount: price,
  productname: words,
  description: words,
};
export type PrepaidCard = Answered<typeof prepaidCard>;

export const telcos = ['SMART', 'GLOBE', 'SUN', 'DITO', 'PLDT'];

/** The server lists more than it sells: a plan's code and name must agree on the telco. The cheapest come first. */
export function sellable(plans: readonly RegularPlan[]): RegularPlan[] {
  const isSellable = ({ plancode, telcoName }: RegularPlan) =>
    telcos.some((telco) => String(plancode).includes(telco) && telcoName.includes(telco));
  return plans.filter(isSellable).sort((one, other) => centavos(one.amount) - centavos(other.amount));
}

/** A tab for each value of a field, as they come, or by rank. What has no rank comes first. */
export function planTabs<Key extends string>(
  plans: readonly Record<Key, string>[],
  key: Key,
  ranking: readonly string[] = [],
): PlanTab[] {
  const counts = new Map<string, number>();
  for (const { [key]: category } of plans) counts.set(category, (counts.get(category) ?? 0) + 1);
  return [...counts]
    .map(([category, count]) => ({ category, count }))
    .sort((one, other) => ranking.indexOf(one.category) - ranking.indexOf(other.category));
}
