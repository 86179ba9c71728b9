import { requests } from './requests';

jest.mock('../../platform/storage');

const started = [{ id: 1 }, { id: 2, page: '//pay/2' }];

/** Answers for each payment by its number. */
function answer(...answers: (readonly [status: number, body: string] | undefined)[]) {
  jest.spyOn(global, 'fetch').mockImplementation(async (_, options) => {
    const { request_payment_id } = JSON.parse(String(options?.body));
    const [status, body] = answers[request_payment_id - 1] ?? [];
    if (!status) throw new TypeError('Failed to fetch');
    return new Response(body, { status });
  });
}

const says = (status: string) => [200, JSON.stringify({ data: { status } })] as const;
const unreadable = [200, '{"data":null}'] as const;

it.each([
  ['one paid, whatever the other is', [says('SUCCEEDED'), undefined], { state: 'paid' }],
  [
    'a new one beside one that nobody can tell of',
    [unreadable, says('PENDING')],
    { state: 'waiting', page: '//pay/2' },
  ],
  ['both refused', [says('FAILED'), says('EXPIRED')], { state: 'refused' }],
  // These leave it to the guest:
  ['an unreadable answer', [says('FAILED'), unreadable], { kind: undefined }],
  ['a bare 404', [says('FAILED'), [404, '']], { kind: undefined }],
  ["a provider's 404 within a 500", [says('FAILED'), [500, '{"code":404}']], { kind: undefined }],
  // And this doesn't:
  ['no answer', [undefined, says('PENDING')], { kind: 'unanswered' }],
] as const)('knows of card payments, after %s, what can be done', async (_, answers, known) => {
  answer(...answers);
  const outcome = await requests.CheckStatusPayment(started)(jest.fn());
  expect(outcome?.reply ?? outcome?.error).toMatchObject(known);
});
