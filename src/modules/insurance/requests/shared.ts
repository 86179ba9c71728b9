import type { Carried } from '../../../api/answers';
import { signature, signer } from '../../../api/signature';
import { deviceId } from '../../../platform/device';
import type { DeedName } from '../../../store/deedName';
import { nameOf, type Insured } from '../order';

/** The insurers' services take this for any device's address. */
export const ip_address = '1.1.1.1';

/** The fields of what is asked of an insurer, with those of its own. */
export const question = (actionId: string, own?: object) => ({
  actionId,
  regcode: signer().regcode,
  ip_address,
  ...own,
  dev_id: deviceId(),
});

/** A policy as its member calls it. Who corrects a name means the same person. */
export const insurance = (service: string, order: Insured, sum: string, ...codes: Carried[]): DeedName => ({
  service,
  whom: nameOf(order),
  sum,
  what: [service, ...codes],
  key: [order.date],
});

/** These services digest the password as it was typed. */
export const signedPlainly = (password: string) => signature(signer().regcode, signer().session, password);
