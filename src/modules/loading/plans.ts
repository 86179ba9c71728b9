/** What the plans of one telco, or of one kind of card, have in common. */
export interface PlanTab {
  category: string;
  count: number;
}

/** A load of a plain amount. Prices may come as texts. */
export interface RegularPlan {
  plancode: string;
  telcoCode?: string;
  telcoName: string;
  amount: number | string;
}

/** A telco's promo. */
export interface SpecialPlan {
  plancode: string;
  telcoCode?: string;
  TELCO: string;
  amount: number | string;
  description?: string;
  /** with markup */
  inclusion?: string;
}

export interface PrepaidCard {
  plancode: string;
  'CATEGORY DESC': string;
  amount: number | string;
  productname?: string;
  description?: string;
}

export const telcos = ['SMART', 'GLOBE', 'SUN', 'DITO', 'PLDT'];

/** The server lists more than it sells: a plan's code and name must agree on the telco. The cheapest come first. */
export function sellable(plans: readonly Partial<RegularPlan>[]): RegularPlan[] {
  const isSellable = (plan: Partial<RegularPlan>): plan is RegularPlan =>
    telcos.some((telco) => plan.plancode?.includes(telco) && plan.telcoName?.includes(telco));
  return plans.filter(isSellable).sort((one, other) => price(one) - price(other));
}

/** What is no price goes last. */
function price({ amount }: RegularPlan): number {
  const pesos = Number(amount);
  return Number.isNaN(pesos) ? Number.MAX_VALUE : pesos;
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
