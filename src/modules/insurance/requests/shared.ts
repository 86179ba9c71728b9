import { signature, type Signer } from '../../../api/signature';
import { plain } from '../../../store/deeds';
import type { Insured } from '../order';

/** The insurers' services take this for any device's address. */
export const ip_address = '1.1.1.1';

/** Whom a policy is for, however they were typed. */
export const person = ({ firstname, lastname, date }: Insured) => [plain(firstname), plain(lastname), date];

/** These services digest the password as it was typed. */
export const signedPlainly = ({ regcode, session }: Signer, password: string) =>
  signature(session, regcode, session, password);
