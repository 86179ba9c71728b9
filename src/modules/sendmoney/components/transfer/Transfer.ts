import type { ReactNode } from 'react';

import type { Signer } from '../../../../api/signature';
import type { TextFieldProps } from '../../../../components/inputs/FloatingInput';
import type { ReceiptCardProps } from '../../../../flows/payment/ReceiptCard';
import type { Form } from '../../../../forms/Form';
import type { Amount } from '../../../../money';
import type { Route } from '../../../../navigation/routes';
import type { Action, Answer } from '../../../../store/request';
import type { SessionRecord } from '../../../../store/session';
import type { Rule } from '../../../../validators';
import type { sendmoney } from '../../reducer';
import type { useActions } from '../../requests';

type Actions = ReturnType<typeof useActions>;
type Slots = ReturnType<typeof sendmoney>;
type Values<Field extends string> = Record<Field, string>;

export interface TransferField<Name extends string> extends Pick<
  TextFieldProps,
  'label' | 'icon' | 'keyboardType' | 'maxLength' | 'secureTextEntry' | 'filter'
> {
  name: Name;
  /** its rules, where it isn't just required */
  rules?: (text: string) => Rule[];
}

/**
 * All that a transfer service has of its own. The way is the same for all: a form, a quote of what it costs,
 * the code gate, a confirmation of that quote, the money's move, and the receipt.
 */
export interface Transfer<Field extends string, Quote extends object, Sent extends object> {
  /** where a new transaction starts */
  entry: Route;
  openConfirmation: (quote: Quote) => void;

  notice?: ReactNode;
  /** those that the member sent to; a tap fills a field */
  recents?: { title: string; names: (slots: Slots) => string[]; fills: Field };
  fields: TransferField<Field>[];
  /** Tells of one wrong field at a time. */
  tellsFirst?: boolean;

  /** Asks the server what the form will cost; or makes the quote itself, where there is nothing to ask. */
  quote: (actions: Actions, form: Values<Field>, member: Signer & { mobile: string }) => Answer<Quote>;
  /** Even a trusted device needs a code. */
  alwaysNeedsCode?: boolean;

  summary: (quote: Quote) => { rows: [label: string, value?: string][]; charge?: Amount; total?: Amount };
  /** What an empty password field of the confirmation says. Without it, the form asks for the password. */
  missingPassword?: string;
  buttonLabel: string;
  send: (
    actions: Actions,
  ) => Action<[quote: Quote, signer: Signer, password: string, record: SessionRecord], Sent>;

  receipt: (sent: Partial<Sent>) => ReceiptCardProps;
}

export interface TransferScreen<Field extends string, Quote extends object, Sent extends object> {
  transfer: Transfer<Field, Quote, Sent>;
  /** what was entered, which the confirmation empties once it is sent */
  entered: Form<Values<Field>>;
}
