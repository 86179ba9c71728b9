import { unreadableAnswer } from '../../../api/RequestError';
import { signedWithPassword, type Signer } from '../../../api/signature';
import { uncheckedNamedAction } from '../../../api/transports';
import { serverAction } from '../../../flows/payment/serverAction';
import { deviceId } from '../../../platform/device';
import type { RequestTypes, SlotOptions } from '../../../store/reducers';

interface LookUp<Found, Slot extends string> extends SlotOptions {
  types: RequestTypes;
  slot: Slot;
  actionId: string;
  /** the number by which the payout names the remittance: without it, nothing was found */
  numberOf: (found: Found) => string | undefined;
}

/** Looks up by its reference number what somebody wants paid out. */
export function referenceLookUp<Found extends object, Slot extends string>({
  actionId,
  numberOf,
  ...own
}: LookUp<Found, Slot>) {
  return serverAction({
    ...own,
    fields: (reference_no: string, transpass: string, member: Signer) => ({
      actionId,
      dev_id: deviceId(),
      regcode: member.regcode,
      reference_no,
      transpass,
      ...signedWithPassword(member, transpass),
    }),
    via: async (sent) => {
      const reply = await uncheckedNamedAction<Found>()(sent);
      if (!numberOf(reply.data)) throw unreadableAnswer;
      return reply;
    },
  });
}
