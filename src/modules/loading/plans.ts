import type { InferOutput } from 'valibot';

import {
  carried,
  id,
  listOf,
  maybe,
  price,
  record,
  text,
  whole,
  words,
  type Answered,
  type Id,
} from '../../api/answers';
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

/** A tab of a voucher's plans. Every product has its own fields, and wants some of them back. */
export const voucherTab = {
  id: carried,
  name: carried,
  telco: carried,
  telcoid: carried,
  telconame: carried,
  title: carried,
  category: carried,
  currency: carried,
};
export type VoucherTab = Answered<typeof voucherTab>;

/** A plan of a voucher, likewise. One service wants back all that was listed. */
export const voucherPlan = whole({
  productname: carried,
  description: carried,
  productcode: carried,
  item_code: carried,
  plancode: carried,
  id: carried,
  brand_id: carried,
  telcoid: carried,
  currency: carried,
  amount: carried,
  unit_price: carried,
});
export type VoucherPlan = InferOutput<typeof voucherPlan>;

export const operator = { Name: id, LogoUrl: maybe(text), ProviderCode: id };
export type Operator = Answered<typeof operator>;

export const topUpPlan = {
  SkuCode: id,
  /** the operator's, by which the plan's picture is found */
  name: words,
  DefaultDisplayText: carried,
  Benefits: listOf(text),
  Maximum: record({
    SendValue: price,
    SendCurrencyIso: carried,
    /** what the phone gets */
    ReceiveValue: carried,
    ReceiveCurrencyIso: carried,
  }),
};
export type TopUpPlan = Answered<typeof topUpPlan>;

/** The phone that gets a top-up. */
export interface Destination {
  /** the country's code */
  flag: Id;
  countryName: string;
  /** the country's dialling code */
  provider: string;
  /** behind it */
  number: string;
}

export interface TopUp extends Destination {
  operator: Operator;
  plancode: TopUpPlan;
  /** the tab under which the plan was chosen */
  active: { title: string; id: string };
}

/** A plan, and the tab under which it was chosen. */
export interface Choice<Tab, Plan> {
  cardType: Tab;
  loadType: Plan;
}

/** A choice as its summary confirmed it. */
export interface Purchase<Tab, Plan> extends Choice<Tab, Plan> {
  mobile: string;
  transpass: string;
  /** which pays, by its place or name */
  wallet: number | string;
}

/** What a receipt shows of a purchase. */
export interface Bought<Tab, Plan> extends Choice<Tab, Plan> {
  mobile: string;
  transnumber?: string;
}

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
