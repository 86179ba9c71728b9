import type { ServerActionReply } from '../../api/Request';
import { unexplained, unreadableAnswer, type RequestError } from '../../api/RequestError';
import { signedWithPassword, type Signer } from '../../api/signature';
import type { Amount } from '../../money';
import { deviceId, ipAddress } from '../../platform/device';

/** A cash-in or cash-out as the Tarvo ride service holds it. */
export interface TarvoTransaction {
  /** its reference number */
  objectId?: string;
  user?: { firstName?: string; lastName?: string; mobileNumber?: string };
  roleType?: string;
  amount?: Amount;
  transactionFee?: Amount;
  channelFee?: Amount;
  total?: Amount;
  transactionNumber?: string;
}

export interface TarvoReference {
  DATA?: { code?: number; error?: string; result?: TarvoTransaction };
}

/** Throws the refusal that the service puts inside a good answer. */
export function foundByTarvo(reply: ServerActionReply<TarvoReference>) {
  const { code = 200, error, result } = reply.data.DATA ?? {};
  if (code !== 200) throw { code: 401, message: error || unexplained } satisfies RequestError;
  if (!result) throw unreadableAnswer;
  return reply;
}

export const accountName = ({ user = {} }: TarvoTransaction) =>
  `${user.firstName ?? ''} ${user.lastName ?? ''}`;

/** The request that pays a transaction, with the figures just as the look-up told them. */
export const tarvoPayment = async (
  actionId: string,
  transaction: TarvoTransaction,
  transpass: string,
  member: Signer,
  client: object = {},
) => ({
  actionId,
  dev_id: deviceId(),
  regcode: member.regcode,
  referenceID: transaction.objectId,
  accname: accountName(transaction),
  mobile: transaction.user?.mobileNumber,
  amount: transaction.amount,
  charge: transaction.transactionFee,
  channelfee: transaction.channelFee,
  transpass,
  trackno: transaction.transactionNumber,
  ...client,
  ...signedWithPassword(member, transpass),
  ip_address: await ipAddress(),
});
