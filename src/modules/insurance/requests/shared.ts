import { signature, signer } from '../../../api/signature';
import type { Insured } from '../order';

/** The insurers' services take this for any device's address. */
export const ip_address = '1.1.1.1';

/** Whom a policy is for: who corrects a name means the same person. */
export const person = ({ date }: Insured) => date;

/** These services digest the password as it was typed. */
export const signedPlainly = (password: string) => signature(signer().regcode, signer().session, password);
