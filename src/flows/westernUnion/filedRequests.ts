import { carried, maybe, record, rows, text, words, type Answered } from '../../api/answers';
import { asked } from '../../api/asked';
import { namedAction } from '../../api/transports';
import type { OwnSlot } from '../../store/reducers';
import { request } from '../../store/request';

const named = maybe(record({ fname: words, lname: words }));

const filedRequest = {
  trackingNumber: carried,
  status: maybe(text),
  sender_name: maybe(text),
  beneficiary_name: maybe(text),
  sender: named,
  beneficiary: named,
  currency: maybe(text),
  amount: maybe(text),
  createdDate: maybe(text),
};

/** A transfer, or a request to pay one out, as the server lists it. The lists name people in two ways. */
export type FiledRequest = Answered<typeof filedRequest>;
const filedRows = { T_DATA: rows(filedRequest) };

/** Fetches a list of what was filed. `TYPE` is the server's own; some lists take another one for a refresh. */
export const filedRequests = <Slot extends string>(own: OwnSlot<Slot>, actionId: string) =>
  request({
    ...own,
    fields: (TYPE: 9 | 10) => ({ TYPE, ...asked(actionId) }),
    via: namedAction(filedRows),
  });
