import { request } from '../store/request';
import '../app/rootReducer';
import { SEND_MONEY } from '../modules/sendmoney/types';
import { post } from './transports';

jest.mock('../platform/storage');
jest.mock('../store/request', () => {
  const real = jest.requireActual('../store/request');
  return { ...real, request: jest.fn(real.request) };
});

/** Everything in the app that is for good, as its row sends it. */
const deeds = jest
  .mocked(request)
  .mock.calls.flatMap(([{ done, types, via }]) => (done ? { types, via } : []));

const answer = (body: string, status = 200) =>
  jest.spyOn(global, 'fetch').mockImplementation(async () => new Response(body, { status }));

/** How each of them ends by an answer, with the server's words. */
async function endsBy(body: string, status?: number) {
  answer(body, status);
  const ends = deeds.map(({ types, via }) =>
    via({ actionId: 'any' }, true).then(
      () => [types.start, 'yes'],
      ({ kind = 'refused', message, said = message }) => [types.start, `${kind}: ${said}`],
    ),
  );
  return Promise.all(ends);
}

it.each([
  '{"S":0,"M":"No"}',
  '{"S":false,"M":"No"}',
  '{"S":"0 ","M":"No"}',
  '[{"S":0,"M":"No"}]',
  '{"code":409,"message":"No"}',
  '{"success":false,"message":"No"}',
  '{"statusCode":400,"message":"No"}',
  '{"status":false,"message":"No"}',
  '{"status":"failed","message":"No"}',
  '[{"param":"","msg":"No"}]',
  '{"error":"No"}',
  '{"Error":"No"}',
  '{"S":1,"code":200,"DATA":{"code":409,"error":"No"}}',
  '{"S":1,"code":200,"message":"Success","data":{"S":0,"M":"No"}}',
  '{"S":1,"code":200,"data":{"errors":[{"message":"No"}],"data":null}}',
])('hears the no in %s, whatever was to be done for good', async (body) => {
  // A held send may have been released by another device.
  const said = ['refused: No', 'notHeld: No'];
  expect((await endsBy(body)).filter(([, end = '']) => !said.includes(end))).toEqual([]);
});

it.each([
  ['{"S":1,"M":"TRANSACTION SUCCESSFUL","TN":"VP1","error":"None"}', 'TRANSACTION SUCCESSFUL; None'],
  ['{"S":1,"TN":"VP1","errors":"No error"}', 'No error'],
  ['{"S":1,"TN":"VP1","data":{"error":"SMS receipt not sent"}}', 'SMS receipt not sent'],
  ['{"S":1,"TN":"VP1","code":409,"M":"No"}', 'No'],
  ['{"S":0,"M":"No","data":{"success":true}}', 'No'],
  ['{"S":1,"TN":"VP1","status":"failed","M":"No"}', 'No'],
  ['{"code":200,"Error":"No"}', 'No'],
  ['{"code":200,"message":"Success","error":"No"}', 'No'],
  ['{"code":200,"data":{"S":1,"success":false,"message":"No"}}', 'No'],
  ['{"S":1,"code":200,"data":{"code":200,"error":"None"}}', 'None'],
  ['Insufficient balance', 'Insufficient balance'],
  ['"Insufficient balance"', 'Insufficient balance'],
])('leaves open what was done for good by %s', async (body, said) => {
  expect((await endsBy(body)).filter(([, end]) => end !== `unanswered: ${said}`)).toEqual([]);
});

it.each([
  [200, '{"S":0,"M":"#"}'],
  [200, '{"S":0,"M":"Request failed","data":{"M":"#"}}'],
  [409, '{"S":0,"M":"Request failed","data":{"M":"#"}}'],
  [409, '#'],
])('leaves open what a partner does later, and nothing else that is pending: %i %s', async (status, body) => {
  const endsWith = async (words: string) =>
    (await endsBy(body.replace('#', words), status)).map(([, end = '']) => end);
  const later = 'Transaction Pending, Please call Technical Support.';
  // One insurer has a page for it.
  expect(new Set(await endsWith(later))).toEqual(new Set([`unanswered: ${later}`, 'yes']));
  expect(await endsWith('Your account is pending for approval')).not.toContainEqual(
    expect.stringMatching(/^unanswered/),
  );
});

it.each([
  '{"S":1,"code":200,"message":"Success","success":true,"error":"","errors":[],"data":null}',
  '[{"S":1}]',
  '{"S":1,"status":"PENDING","data":{"status":0}}',
  '{"M":"Money was sent.","message":"Money was sent.","trackingNo":"W1"}',
])('hears the yes in %s, where a row can do without all the rest', async (body) => {
  const ends = await endsBy(body);
  expect(ends.map(([, end]) => end === 'yes')).toEqual(
    (await endsBy('{"S":1}')).map(([, end]) => end === 'yes'),
  );
  expect(ends).toContainEqual([SEND_MONEY.start, 'yes']);
});

it.each(['0', '1', '"00"', '"SUCCESS"'])('leaves open what the server has done by code %s', async (code) => {
  answer(`{"code":${code},"message":"Your card was charged."}`);
  await expect(post('/pay', {})({}, true)).rejects.toMatchObject({
    kind: 'unanswered',
    said: 'Your card was charged.',
  });
});
