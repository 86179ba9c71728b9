import { uncheckedNamedAction } from '../../api/transports';
import type { Amount } from '../../money';
import { deviceId } from '../../platform/device';
import type { RequestTypes, SlotOptions } from '../../store/reducers';
import { serverAction } from '../payment/serverAction';

interface Named {
  fname?: string;
  lname?: string;
}

/** A transfer, or a request to pay one out, as the server lists it. The lists name people in two ways. */
export interface FiledRequest {
  trackingNumber: string;
  status?: string;
  sender_name?: string;
  beneficiary_name?: string;
  sender?: Named;
  beneficiary?: Named;
  currency?: string;
  amount?: Amount;
  createdDate?: string;
}

interface OwnSlot<Slot extends string> extends SlotOptions {
  types: RequestTypes;
  slot: Slot;
}

/** Fetches a list of what was filed. `TYPE` is the server's own; some lists take another one for a refresh. */
export const filedRequests = <Slot extends string>(own: OwnSlot<Slot>, actionId: string) =>
  serverAction({
    ...own,
    fields: (TYPE: 9 | 10, { regcode }: { regcode: string }) => ({
      TYPE,
      actionId,
      dev_id: deviceId(),
      regcode,
    }),
    via: uncheckedNamedAction<{ T_DATA?: FiledRequest[] }>(),
  });
