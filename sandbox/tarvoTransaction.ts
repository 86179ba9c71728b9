/** A cash-in or cash-out as the ride service holds it; amounts are in pesos. */
export interface TarvoTransaction {
  objectId: string;
  user: { firstName: string; lastName: string; mobileNumber: string };
  roleType: string;
  amount: number;
  transactionFee: number;
  channelFee: number;
  total: number;
  transactionNumber: string;
}

/** Whether a request names the transaction just as the look-up told it. */
export function isQuoted(transaction: TarvoTransaction, sent: Record<string, string>) {
  const { user, amount, transactionFee, channelFee, transactionNumber } = transaction;
  const quoted = {
    accname: `${user.firstName} ${user.lastName}`,
    mobile: user.mobileNumber,
    amount,
    charge: transactionFee,
    channelfee: channelFee,
    trackno: transactionNumber,
  };
  return Object.entries(quoted).every(([name, value]) => sent[name] === String(value));
}
