import type { ServerActionReply } from '../../../api/Request';
import type { ServerActionRequest } from '../../../api/ServerActionApi';
import type { Signer } from '../../../api/signature';
import { uncheckedNamedAction } from '../../../api/transports';
import { NavigationService } from '../../../navigation/NavigationService';
import type { Route } from '../../../navigation/routes';
import type { RequestTypes } from '../../../store/reducers';
import { request } from '../../../store/request';
import type { SessionRecord } from '../../../store/session';
import { RESET_ERROR } from '../types';

/** A plan, and the tab under which it was chosen. */
export interface Choice<Tab, Plan> {
  cardType: Tab;
  loadType: Plan;
}

/** A choice as its summary confirmed it. */
export interface Purchase<Tab, Plan> extends Choice<Tab, Plan> {
  mobile: string;
  transpass: string;
}

/** What a receipt shows of a purchase. The server may have accepted it without a number. */
export interface Bought<Tab, Plan> extends Choice<Tab, Plan> {
  mobile: string;
  transnumber?: string;
}

interface PurchaseRow<Tab, Plan, Slot extends string> {
  types: RequestTypes;
  slot?: Slot;
  /** the reply's field that holds the transaction's number */
  number: 'TI' | 'TN';
  fields: (purchase: Purchase<Tab, Plan>, signer: Signer, record: SessionRecord) => ServerActionRequest;
  done: (bought: Bought<Tab, Plan>) => void;
}

/** The request that buys a product's plan. */
export function purchase<Tab, Plan, Slot extends string = never>({
  number,
  ...row
}: PurchaseRow<Tab, Plan, Slot>) {
  return request({
    ...row,
    startsFresh: true,
    errorResets: [RESET_ERROR],
    via: uncheckedNamedAction<{ TI?: string; TN?: string }>(),
    keep: (
      { data }: ServerActionReply<{ TI?: string; TN?: string }>,
      _sent,
      { cardType, loadType, mobile }: Purchase<Tab, Plan>,
    ): Bought<Tab, Plan> => ({ cardType, loadType, mobile, transnumber: data[number] }),
  });
}

type Opened = Extract<Route, readonly ['BuyloadNavigator', unknown?]>[1];

/** Through the stack, since the member may have left it while the money moved. */
export function openReceipt(receipt: Opened) {
  NavigationService.navigate('BuyloadNavigator', receipt);
}
