import { amount, carried, fee, id, maybe, record, text, type Answered } from '../../api/answers';
import { unexplained, unreadableAnswer, type RequestError } from '../../api/RequestError';
import type { ServerActionRequest } from '../../api/ServerActionApi';
import { asked } from '../../api/asked';
import { signedWithPassword } from '../../api/signature';
import { namedAction } from '../../api/transports';
import { ipAddress } from '../../platform/device';

const transaction = {
  /** its reference number */
  objectId: id,
  user: maybe(record({ firstName: carried, lastName: carried, mobileNumber: carried })),
  roleType: maybe(text),
  amount,
  transactionFee: fee,
  channelFee: fee,
  total: amount,
  transactionNumber: carried,
};

/** A cash-in or cash-out as the Tarvo ride service holds it. */
export type TarvoTransaction = Partial<Answered<typeof transaction>>;

const look = namedAction({
  DATA: record({ code: maybe(text), error: maybe(text), result: maybe(record(transaction)) }),
});

/** The service puts its refusals inside a good answer. */
export async function findByTarvo(request: ServerActionRequest, isForGood: boolean) {
  const reply = await look(request, isForGood);
  const { code = '200', error = unexplained, result } = reply.data.DATA;
  if (code !== '200') throw { code: 401, message: error } satisfies RequestError;
  if (!result) throw unreadableAnswer;
  return { ...reply, data: result };
}

export const accountName = ({ user }: TarvoTransaction) => [user?.firstName, user?.lastName].join(' ');

/** The request that pays a transaction, with the figures just as the look-up told them. */
export const tarvoPayment = async (
  actionId: string,
  transaction: TarvoTransaction,
  transpass: string,
  client: object = {},
) => ({
  ...asked(actionId),
  referenceID: transaction.objectId,
  accname: accountName(transaction),
  mobile: transaction.user?.mobileNumber,
  amount: transaction.amount,
  charge: transaction.transactionFee,
  channelfee: transaction.channelFee,
  transpass,
  trackno: transaction.transactionNumber,
  ...client,
  ...signedWithPassword(transpass),
  ip_address: await ipAddress(),
});
