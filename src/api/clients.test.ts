import { Request } from './Request';
import { RestRequest } from './RestRequest';
import { formEncode } from './formEncode';
import { path } from './path';

const answer = (status: number, body: string) => {
  jest.spyOn(global, 'fetch').mockResolvedValue(new Response(body, { status }));
};

describe('the gateway client', () => {
  const gateway = new Request('https://gateway', 'app', 'key');
  const expired = 'Sorry: Session expired, log in again';

  it.each([
    ['a success', 201, '{"S":1,"TN":"9"}', { code: 201, data: { S: 1, TN: '9' } }],
    ['a list without an envelope', 200, '[{"a":1}]', { code: 200, data: [{ a: 1 }] }],
  ])('gives %s', async (_, status, body, reply) => {
    answer(status, body);
    await expect(gateway.post('/x', {})).resolves.toEqual(reply);
  });

  it.each([
    ['a refusal in text', 200, '{"S":"0","M":"No"}', { code: 401, message: 'No' }],
    ['a lost session', 200, `{"S":1,"M":"${expired}"}`, { code: 'E_UNAUTHORIZED', message: expired }],
    ['a page for a reply', 200, '<html>', { kind: 'unanswered' }],
    [
      'status 500',
      500,
      '{"S":0,"M":"No"}',
      { message: expect.stringMatching(/^\[CODE: 500\]/), kind: 'unanswered' },
    ],
    ['a failure with three messages', 404, '{"message":"c","msg":"b","responseMsg":"a"}', { message: 'a' }],
    ['a plain text', 400, 'Bad', { message: 'Bad' }],
    [
      "a proxy's page",
      502,
      '\n<html>',
      { message: 'The server answered with status 502.', kind: 'unanswered' },
    ],
    ['a refusal without a reason', 200, '{"S":0}', { code: 401, message: undefined }],
  ])('fails on %s', async (_, status, body, error) => {
    answer(status, body);
    await expect(gateway.post('/x', {})).rejects.toMatchObject(error);
  });
});

describe('the REST client', () => {
  const rest = new RestRequest('https://rest');

  it('sends the session pair until it is taken away', async () => {
    const headersOfNextPost = async () => {
      answer(200, '{}');
      await rest.post('/x', {});
      return jest.mocked(fetch).mock.lastCall?.[1]?.headers;
    };
    rest.setToken('token', 'code');
    expect(await headersOfNextPost()).toMatchObject({ skt: 'token', regcode: 'code' });
    rest.setToken();
    expect(await headersOfNextPost()).not.toHaveProperty('skt');
  });

  it('tells refusals, unreadable answers and empty successes apart', async () => {
    answer(200, '');
    await expect(rest.get('/x')).resolves.toMatchObject({ message: 'Success' });
    answer(200, '{"code":200,"data":[{"na');
    await expect(rest.get('/x')).rejects.toMatchObject({ kind: 'unanswered' });
    answer(400, '{"code":411,"data":"notice"}');
    await expect(rest.get('/x')).rejects.toEqual({ code: 411, data: 'notice' });
    answer(410, '{"errors":{"session":["Gone"]}}');
    await expect(rest.get('/x')).rejects.toMatchObject({ code: 410, message: 'Gone' });
    answer(404, '');
    await expect(rest.get('/x')).rejects.toEqual({ code: 404, message: undefined });
    answer(502, '<html>');
    await expect(rest.get('/x')).rejects.toMatchObject({ kind: 'unanswered' });
    answer(500, '{"message":"No"}');
    await expect(rest.get('/x')).rejects.toMatchObject({ said: 'No', kind: 'unanswered' });
    jest.spyOn(global, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
    await expect(rest.get('/x')).rejects.toEqual({ message: 'Network request failed', kind: 'unanswered' });
  });
});

it.each([
  ['401', { code: 401, kind: undefined }],
  ['410', { code: 410, kind: 'sessionLost' }],
  ['"E_UNAUTHORIZED"', { kind: 'sessionLost' }],
  ['411', { code: 411, kind: undefined }],
  ['200', { kind: 'unanswered', said: 'No' }],
])('takes code %s by its word, whatever the status around it', async (code, error) => {
  for (const status of [400, 500, 502]) {
    answer(status, `{"code":${code},"message":"No"}`);
    await expect(new RestRequest('https://rest').get('/x')).rejects.toMatchObject(error);
  }
});

it('calls off a request that has found no server in time: a phone would still send it, later', async () => {
  jest.useFakeTimers();
  const post = jest.spyOn(global, 'fetch').mockReturnValue(new Promise(() => {}));
  const payment = new RestRequest('https://rest').post('/pay', {}).catch((error) => error);
  const signal = post.mock.lastCall?.[1]?.signal;
  await jest.advanceTimersByTimeAsync(89_000);
  expect(signal?.aborted).toBe(false);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await payment).toMatchObject({ kind: 'unanswered' });
  expect(signal?.aborted).toBe(true);
  jest.useRealTimers();
});

it('writes form fields in order, nested ones in brackets', () => {
  const date = new Date('2026-01-02T03:04:05.678Z');
  expect(formEncode({ b: 'ñ &', a: undefined, n: null, d: date, r: { x: [1, { y: 2 }] } })).toBe(
    `b=%C3%B1%20%26&n=&d=2026-01-02T03%3A04%3A05.678Z&${encodeURIComponent('r[x][0]')}=1&${encodeURIComponent('r[x][1][y]')}=2`,
  );
});

it('keeps a value within its path segment', () => {
  expect(path`/users/${'../admin?x=1'}/kyc`).toBe('/users/..%2Fadmin%3Fx%3D1/kyc');
});
