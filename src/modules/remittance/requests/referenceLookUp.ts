import type { Entries } from '../../../api/answers';
import { asked } from '../../../api/asked';
import { signedWithPassword } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import type { OwnSlot } from '../../../store/reducers';
import { request } from '../../../store/request';

interface LookUp<Found extends Entries, Slot extends string> extends OwnSlot<Slot> {
  actionId: string;
  /** what the answer must tell of the remittance */
  found: Found;
}

/** Looks up by its reference number what somebody wants paid out. */
export function referenceLookUp<Found extends Entries, Slot extends string>({
  actionId,
  found,
  ...own
}: LookUp<Found, Slot>) {
  return request({
    ...own,
    fields: (reference_no: string, transpass: string) => ({
      ...asked(actionId),
      reference_no,
      transpass,
      ...signedWithPassword(transpass),
    }),
    via: namedAction(found),
  });
}
