import { number, type InferOutput } from 'valibot';

import { id, maybe, record, text, type Id } from '../../api/answers';
import { isSessionLost, networkFailure, toRequestError, type RequestError } from '../../api/RequestError';
import { signer } from '../../api/signature';
import { post, postForList } from '../../api/transports';
import { pesos } from '../../money';
import { standingOf } from '../../store/deed';
import { keyOf, type DeedName } from '../../store/deedName';
import { deeds, heldLike } from '../../store/deeds';
import { isPending, transaction, type Payable } from './records';

/** How a stay stands with its card payments: a paid one isn't confirmed yet, and a closed one was called off. */
export interface PaymentState {
  state:
    'unpaid' | 'refused' | 'waiting' | 'unknown' | 'processing' | 'overdue' | 'paid' | 'closed' | 'confirmed';
  /** the payment that says so */
  id?: Id;
  /** on which it waits, even if nobody can tell whether another phone has paid */
  page?: string;
  /** the numbers of all that were refused */
  refused?: readonly string[];
}

interface Standing {
  /** what its guest reads */
  text?: string;
  /** Whoever pays now would pay twice, or for nothing: "Pay Now" only looks again. */
  isSettled?: boolean;
  /** The page looks again by itself: it may soon be otherwise. */
  isOpen?: boolean;
}

/** How a stay may stand with its card payments. Unless that is settled, "Pay Now" opens the page that waits, or charges a card. */
export const standings: Record<PaymentState['state'], Standing> = {
  unpaid: {},
  refused: {
    text: 'Your last payment was refused, or has expired. You can pay again.',
    isOpen: true,
  },
  waiting: {
    text:
      'Your bank has not confirmed your last payment yet. If you have authorised it, please wait. ' +
      '“Pay Now” opens its page again, unless you enter another card.',
    isOpen: true,
  },
  unknown: {
    text:
      'We could not find out yet whether this stay is paid. ' +
      'Please make sure that your card was not charged before you pay.',
    isOpen: true,
  },
  processing: {
    text:
      'Your card payment is still being processed. Please wait: your stay is confirmed once it is through. ' +
      '“Pay Now” charges nothing more.',
    isOpen: true,
    isSettled: true,
  },
  overdue: {
    text:
      'Your bank has not said for a day whether your last payment went through. ' +
      'Please make sure that your card was not charged before you pay again.',
    isOpen: true,
  },
  paid: {
    text: 'Your card was charged, but your stay is not confirmed yet. “Pay Now” tries again, and charges nothing more.',
    isSettled: true,
  },
  closed: {
    text: 'This stay can’t be paid any more. Your transaction history tells how it stands.',
    isSettled: true,
  },
  confirmed: { isSettled: true },
};

export const isSettled = (state: PaymentState['state']) => Boolean(standings[state].isSettled);

export const isState = (said: unknown): said is PaymentState['state'] =>
  Object.keys(standings).some((state) => state === said);

/** What a guest calls the payments of a stay: each new one, or one that waits under its number. */
export const cardPayment = ({ transaction_no, price }: Payable, releases?: Id): DeedName => ({
  service: 'Card Payment',
  whom: String(transaction_no),
  sum: pesos(price),
  releases,
});

/** A card payment that was begun for a booking. */
export type StartedPayment = InferOutput<typeof startedPayment>;
export const startedPayment = record({
  id,
  /** on which the guest authorises it; some cards need none */
  page: maybe(text),
  begun: maybe(number()),
});

/** Of one that was begun in another tab, the number alone is known here; of one whose answer was lost, nothing. */
export type KnownPayment = Partial<StartedPayment>;

/** Under which numbers they wait. */
export const heldNumbers = (booking: Payable) =>
  heldLike(cardPayment(booking)).flatMap(({ number }) => number ?? []);

/** All that may charge a card for a stay, or may have done so, the newest last. */
export function paymentsFor(booking: Payable, own: readonly StartedPayment[] = []): readonly KnownPayment[] {
  const name = cardPayment(booking);
  const elsewhere = heldNumbers(booking).filter((number) => own.every(({ id }) => number !== String(id)));
  const last = deeds.meantBy(keyOf(name));
  const isLost = last && !last.number && standingOf(last).is === 'unknown';
  return [...elsewhere.map((id) => ({ id })), ...own, ...(isLost ? [{}] : [])];
}

export const listStays = postForList('/v2-hotels-transaction/get_transaction_historyv2', transaction);

const checkPayment = post('/v2-hotels-transaction/check-request-payment-creditcard', {
  data: record({ status: text }),
});

/** The network knows what was paid on other phones, the bank what was authorised since. */
export async function stateOf(
  booking: Payable,
  payments: () => readonly KnownPayment[],
): Promise<PaymentState> {
  const asked = payments();
  const failures: RequestError[] = [];
  const unknown = (caught: unknown): PaymentState => {
    const failure = toRequestError(caught);
    // An answer that tells nothing will tell no more later: it is the guest who has to find out.
    if (caught === networkFailure || isSessionLost(failure)) failures.push(failure);
    return { state: 'unknown' };
  };
  const [listed, ...told] = await Promise.all([
    askNetwork(booking).catch(unknown),
    ...asked.map((payment) => askBank(payment).catch(unknown)),
  ]);
  // On a slow line, one more may begin before it is told how the others stand.
  if (payments().length > asked.length) return stateOf(booking, payments);

  const of = (wanted: PaymentState['state']) => [listed, ...told].find(({ state }) => state === wanted);
  const refused = told.flatMap(({ state, id }) => (state === 'refused' ? String(id) : []));
  // One paid is enough, whatever became of the others: an older page may still have been open.
  const end = of('confirmed') ?? of('paid') ?? of('closed') ?? of('processing');
  if (end) return { ...end, refused };
  if (failures[0]) throw failures[0];
  const newest = told.at(-1);
  // It was begun by a guest who knew that nobody can tell what became of the last one.
  if (newest?.state === 'waiting') {
    return { ...newest, refused, state: listed.state === 'unknown' ? 'unknown' : 'waiting' };
  }
  // Where it was refused, an older page would charge another card than its guest has wanted.
  return { ...(of('unknown') ?? newest ?? { state: 'unpaid' }), refused };
}

/** A stay that the history doesn't list may still be paid. */
async function askNetwork({ transaction_no }: Payable): Promise<PaymentState> {
  const { data: stays } = await listStays({ regcode: signer().regcode }, false);
  const stay = stays.find((each) => String(each.transaction_no) === String(transaction_no));
  if (!stay?.status || isPending(stay)) return { state: 'unpaid' };
  return { state: stay.status === 'SUCCESS' ? 'confirmed' : 'closed' };
}

async function askBank({ id, page, begun }: KnownPayment): Promise<PaymentState> {
  if (id === undefined) return { state: 'unknown' };
  const { status } = (await checkPayment({ request_payment_id: id }, false)).data;
  if (status === 'SUCCEEDED') return { id, state: 'paid' };
  if (/FAIL|CANCEL|EXPIRE|DECLINE|REFUSE|REJECT|VOID/i.test(status)) return { id, state: 'refused' };
  if (page) return { id, state: 'waiting', page };
  // Another tab may know a page on which it waits.
  if (!begun || !/PENDING|PROCESSING/i.test(status)) return { id, state: 'unknown' };
  // One that its bank never ends must not keep its guest from paying.
  return { id, state: Math.abs(Date.now() - begun) < day ? 'processing' : 'overdue' };
}

const day = 24 * 60 * 60_000;
