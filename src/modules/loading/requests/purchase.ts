import { shown, trackingNumber, type Carried } from '../../../api/answers';
import type { ServerActionRequest } from '../../../api/ServerActionApi';
import { namedAction } from '../../../api/transports';
import type { Route } from '../../../navigation/routes';
import type { RequestTypes } from '../../../store/reducers';
import { request } from '../../../store/request';
import type { SessionRecord } from '../../../store/session';
import { validators } from '../../../validators';
import type { Bought, Purchase } from '../plans';
import { RESET_ERROR } from '../types';

export interface PurchaseRow<Tab, Plan, Slot extends string = never> {
  types: RequestTypes;
  slot?: Slot;
  /** the reply's field that holds the transaction's number */
  number: 'TI' | 'TN';
  fields: (purchase: Purchase<Tab, Plan>, record: SessionRecord) => ServerActionRequest;
  /** as the member knows the plan, and as the server does: its code stands last, after whose it is */
  plan: (plan: Plan) => readonly [title: Carried, ...codes: Carried[]];
  done: (bought: Bought<Tab, Plan>) => Route;
}

/** The request that buys a product's plan. */
export function purchase<Tab, Plan, Slot extends string = never>({
  number,
  plan,
  ...row
}: PurchaseRow<Tab, Plan, Slot>) {
  return request({
    ...row,
    startsFresh: true,
    errorResets: [RESET_ERROR],
    via: namedAction({ TI: trackingNumber, TN: trackingNumber }),
    keep: ({ data }, _sent, { cardType, loadType, mobile }): Bought<Tab, Plan> => ({
      cardType,
      loadType,
      mobile,
      transnumber: data[number],
    }),
    deed({ mobile, loadType, wallet }) {
      const whom = validators.mobileNumber(mobile);
      const [title, ...what] = plan(loadType);
      return { service: 'Buy Load', whom, sum: shown(title), what, wallet };
    },
  });
}
