import type { Id } from '../../api/answers';
import type { PictureKey } from '../../components/ImgResource';
import type { Answer, Intent } from '../../store/request';
import type { useActions } from './requests';
import type { Insured } from './order';

export type Actions = ReturnType<typeof useActions>;
type Row = readonly [label: string, value?: string];

/** A policy, a product or a coverage, as the member sees it. */
export interface Offer {
  id: Id;
  label: string;
  picture?: PictureKey;
}

/** What the member has chosen so far, by its ids. */
export interface Choice {
  id?: Id;
  coverage?: Id;
}

/**
 * All that an insurer has of its own. The way is the same for all: an offer is chosen, persons are entered, and a
 * summary that asks for the password buys it. Whatever reads the insurer's answers is a method, so that the screens
 * need not know what these are.
 */
export interface Insurer<Terms extends object, Listed = unknown, Told = unknown> {
  /** stands over the offers */
  heading?: string;
  ask: (actions: Actions) => Answer<Listed>;
  /** The offers are known: asking only proves the session. */
  isKnown?: boolean;
  offers(listed?: Listed): readonly Offer[];
  /** What "Next" says without a choice. */
  unchosen: string;
  /** leads to an offer's details, where there is room for as many words */
  link: string;
  openDetails: (id: Id) => void;

  /** one of which is chosen after the offer */
  coverages?(id: Id, listed?: Listed): readonly Offer[];
  /** asks for what the purchase must know of the chosen offer */
  askTerms?: (actions: Actions, id: Id) => Answer<Told>;
  /** what is bought, once that is settled */
  terms(choice: Choice, listed?: Listed, told?: Told): Terms | undefined;

  /** Without it the flow is a short one: it asks for no middle names and no beneficiary, and marks no steps. */
  middleNames?: 'optional' | 'required';
  /** Leaving the form about the insured does not undo the choice. */
  keepsChoice?: boolean;
  openSummary: (order: Insured & Terms) => void;

  /** the lines under "INSURANCE" */
  name: string;
  kind: string;
  summary: (order: Insured & Terms) => readonly (readonly [title: string, rows: readonly Row[]])[];
  /** what the wallet pays, if the insurer has told it */
  amount?: (order: Insured & Terms) => string;
  buy: (actions: Actions, order: Insured & Terms, password: string) => Intent<unknown>;

  /** what the pending page calls the service */
  service: string;
}
