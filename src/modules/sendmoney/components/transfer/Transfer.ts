import type { ReactNode } from 'react';

import type { FieldTable } from '../../../../components/inputs/FormFields';
import type { ReceiptCardProps } from '../../../../flows/payment/ReceiptCard';
import type { Form, Rules } from '../../../../forms/Form';
import type { Amount } from '../../../../money';
import type { Route } from '../../../../navigation/routes';
import type { Answer, Intent } from '../../../../store/request';
import type { SessionRecord } from '../../../../store/session';
import type { sendmoney } from '../../reducer';
import type { useActions } from '../../requests';
import type { Recipient } from './RecentRecipients';

type Actions = ReturnType<typeof useActions>;
export type Slots = ReturnType<typeof sendmoney>;
/** what is entered, by the names of the fields */
export type Texts = Record<string, string>;

/**
 * All that a transfer service has of its own. The way is the same for all: a form, a quote of what it costs,
 * the code gate, a confirmation of that quote, the money's move, and the receipt.
 */
export interface Transfer<Values extends Texts, Quote extends object, Sent extends object> {
  /** where a new transaction starts */
  entry: Route;
  openConfirmation: (quote: Quote) => void;

  notice?: ReactNode;
  /** those that the member sent to */
  recents?: { title: string; list: (slots: Slots) => Recipient<Partial<Values>>[] };
  /** what the form begins with */
  blank: Values;
  /** Whatever has a field must be answered, unless the rules say otherwise. */
  fields: FieldTable<Values>;
  rules?: (form: Values) => Rules<Values>[0];
  /** Tells of one wrong field at a time. */
  tellsFirst?: boolean;

  /** Asks the server what the form will cost; or makes the quote itself, where there is nothing to ask. */
  quote: (actions: Actions, form: Values) => Answer<Quote>;
  /** Even a trusted device needs a code. */
  alwaysNeedsCode?: boolean;

  summary: (quote: Quote) => { rows: [label: string, value?: string][]; charge?: Amount; total?: Amount };
  /** What an empty password field of the confirmation says; nothing where the form asks for the password. */
  missingPassword: string | undefined;
  buttonLabel: string;
  send: (actions: Actions) => (quote: Quote, password: string, record: SessionRecord) => Intent<Sent>;

  receipt: (sent: Partial<Sent>) => ReceiptCardProps;
}

export interface TransferScreen<Values extends Texts, Quote extends object, Sent extends object> {
  transfer: Transfer<Values, Quote, Sent>;
  /** what was entered, which the confirmation empties once it is sent */
  entered: Form<Values>;
}
