import type { StartedPayment } from './payments';
import { requests } from './requests';

jest.mock('../../platform/storage');

const stay = { transaction_no: 'S1', price: 100 };
const begun = Date.now();
const started = [
  { id: 1, begun },
  { id: 2, begun, page: '//pay/2' },
] as const;

async function lookAt(...payments: readonly StartedPayment[]) {
  const outcome = await requests.CheckStatusPayment(stay, () => payments)(jest.fn());
  return outcome?.reply ?? outcome?.error;
}

type Answer = readonly [status: number, body: string] | undefined;

/** Answers for the history, and for each payment by its number. */
function answer(...answers: readonly Answer[]) {
  jest.spyOn(global, 'fetch').mockImplementation(async (_, options) => {
    const { request_payment_id = 0 } = JSON.parse(String(options?.body));
    const [status, body] = answers[request_payment_id] ?? [];
    if (!status) throw new TypeError('Failed to fetch');
    return new Response(body, { status });
  });
}

const lists = (status: string) => [200, JSON.stringify({ data: [{ ...stay, status }] })] as const;
const says = (status: string) => [200, JSON.stringify({ data: { status } })] as const;
const unreadable = [200, '{"data":null}'] as const;
const waits = { state: 'waiting', page: '//pay/2' };

it.each([
  ['one paid, whatever the other is', lists('PENDING'), says('SUCCEEDED'), undefined, { state: 'paid' }],
  [
    'one paid for a stay that was called off',
    lists('VOID'),
    unreadable,
    says('SUCCEEDED'),
    { state: 'paid' },
  ],
  ['a stay that was paid elsewhere', lists('SUCCESS'), undefined, says('PENDING'), { state: 'confirmed' }],
  ['a stay that was called off', lists('VOID'), undefined, says('PENDING'), { state: 'closed' }],
  ['a new one beside one that nobody can tell of', lists('PENDING'), unreadable, says('PENDING'), waits],
  ['one without a page', lists('PENDING'), says('PENDING'), says('PENDING'), { state: 'processing' }],
  ['both refused', lists('PENDING'), says('FAILED'), says('EXPIRED'), { state: 'refused' }],
  [
    'both refused for a stay that is not listed',
    [200, 'null'],
    says('FAILED'),
    says('EXPIRED'),
    { state: 'refused' },
  ],
  // These leave it to the guest:
  ['an unreadable history', [200, '""'], says('FAILED'), says('FAILED'), { state: 'unknown' }],
  ['a history that is out of order', [503, ''], unreadable, says('PENDING'), { ...waits, state: 'unknown' }],
  ['a state of its own', lists('PENDING'), says('ON_HOLD'), says('FAILED'), { state: 'unknown' }],
  ['an unreadable answer', lists('PENDING'), says('FAILED'), unreadable, { state: 'unknown' }],
  ['a bare 404', lists('PENDING'), says('FAILED'), [404, ''], { state: 'unknown' }],
  [
    "a provider's 404 within a 500",
    lists('PENDING'),
    says('FAILED'),
    [500, '{"code":404}'],
    { state: 'unknown' },
  ],
  // And these don't:
  ['no answer', lists('PENDING'), undefined, says('PENDING'), { kind: 'unanswered' }],
  ['no history', undefined, says('FAILED'), says('FAILED'), { kind: 'unanswered' }],
] as const)('knows of a stay, after %s, what can be done', async (_, history, first, second, known) => {
  answer(history, first, second);
  expect(await lookAt(...started)).toMatchObject(known);
});

it('leads to no older page than that of the card which was refused', async () => {
  const [first, second] = started;
  answer(lists('PENDING'), says('FAILED'), says('PENDING'));
  expect(await lookAt(second, first)).toEqual({ state: 'refused', id: 1, refused: ['1'] });
});

it('leaves to the guest, after a day, what a bank never ends', async () => {
  answer(lists('PENDING'), says('PENDING'));
  const hour = 60 * 60_000;
  expect(await lookAt({ id: 1, begun: begun - 23 * hour })).toMatchObject({ state: 'processing' });
  expect(await lookAt({ id: 1, begun: begun - 25 * hour })).toMatchObject({ state: 'overdue' });
});
