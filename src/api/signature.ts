import { md5 } from 'js-md5';

export interface Signer {
  regcode: string;
  /** the session token */
  session: string;
}

/** The field that proves a session: it is named by the token and holds the digest of the joined values. */
export function signature(session: string, ...values: string[]): Record<string, string> {
  return { [session]: md5(values.join('')) };
}

/** What most actions ask for. */
export function signedWithPair({ regcode, session }: Signer) {
  return signature(session, regcode, session);
}

/** What an action that moves money asks for. */
export function signedWithPassword({ regcode, session }: Signer, transactionPassword: string) {
  return signature(session, regcode, session, md5(transactionPassword));
}
