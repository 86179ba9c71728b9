import { md5 } from 'js-md5';

export interface Signer {
  regcode: string;
  /** the session token */
  session: string;
  mobile: string;
}

let current: Signer = { regcode: '', session: '', mobile: '' };

/** The signed-in member, who asks for whatever is sent. */
export const signer = () => current;

/** The store keeps it up to date. */
export const setSigner = (member: Signer) => {
  current = member;
};

/** The field that proves a session: it is named by the token and holds the digest of the joined values. */
export const signature = (...values: string[]): Record<string, string> => ({
  [signer().session]: md5(values.join('')),
});

/** What most actions ask for. */
export const signedWithPair = () => signature(signer().regcode, signer().session);

/** What an action that moves money asks for. */
export const signedWithPassword = (transactionPassword: string) =>
  signature(signer().regcode, signer().session, md5(transactionPassword));
