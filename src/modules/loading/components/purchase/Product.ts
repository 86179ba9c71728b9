import type { Amount } from '../../../../money';
import type { Route } from '../../../../navigation/routes';
import type { Answer, Intent } from '../../../../store/request';
import type { SessionRecord } from '../../../../store/session';
import type { Bought, Choice, Purchase } from '../../plans';
import type { loading } from '../../reducer';
import type { useActions } from '../../requests';

type Actions = ReturnType<typeof useActions>;
type Slots = ReturnType<typeof loading>;
type Row = readonly [label: string, value?: string];

export interface PlanRow {
  /** the price, in a round badge */
  badge?: string;
  title?: string;
  text?: string;
}

/** How a mobile number is taken and tested. */
interface NumberField {
  filter?: (text: string) => string;
  isInvalid: (text: string) => boolean;
  message: string;
}

/**
 * All that a kind of airtime has of its own. The way is the same for all: a plan from the server's list, a
 * summary that asks for the number and the password, and the receipt.
 */
export interface Product<Tab extends object, Plan extends object, Told = unknown> {
  /** where a new purchase starts */
  picker: Route;
  openSummary: (choice: Choice<Tab, Plan>) => void;

  /** the wallet whose balance is shown, by place or by name */
  wallet: number | string;
  /** Shows the wallet's currency before its balance. */
  hasCurrency?: boolean;
  /** A plan without a price isn't offered. */
  price: (plan: Plan) => Amount;
  /** The wallet must hold the price. Else only the server tests that. */
  isTested?: boolean;

  fetch: (actions: Actions) => Answer<Told>;
  /** Finds the plans and their tabs in an answer. A method, so that the other screens need not know what it is. */
  list(told: Told): { tabs: readonly Tab[]; plans?: readonly Plan[] };
  /** The answer of an earlier visit, where it shows until the new one is there. */
  held?: (slots: Slots) => Told | undefined;
  /** how the strip shows a tab; without it, there is one tab and no strip */
  tab?: (tab: Tab) => { id: number | string; title: string };
  isUnder: (plan: Plan, tab: Tab) => boolean;
  /** Plans that are equal in this are outlined together. */
  idOf: (plan: Plan) => unknown;
  row: (plan: Plan) => PlanRow;
  /** What "Next" says without a plan. */
  unchosen: string;

  summary: (choice: Choice<Tab, Plan>, email?: string) => readonly Row[];
  /** a last row, with its value at the right */
  amount?: (plan: Plan) => string;
  /** nothing, in the product's currency */
  fee: string;
  total: (plan: Plan) => string;
  number: NumberField;
  buy: (actions: Actions, purchase: Purchase<Tab, Plan>, record: SessionRecord) => Intent<Bought<Tab, Plan>>;

  badge: string;
  receipt: (bought: Bought<Tab, Plan>, total: string) => readonly Row[];
}
