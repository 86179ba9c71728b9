import { request } from '../store/request';
import '../app/rootReducer';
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

const answer = (body: string) =>
  jest.spyOn(global, 'fetch').mockImplementation(async () => new Response(body));

it.each([
  '{"S":0,"M":"No"}',
  '{"S":false,"M":"No"}',
  '{"S":"0 ","M":"No"}',
  '[{"S":0,"M":"No"}]',
  '{"code":409,"message":"No"}',
  '{"success":false,"message":"No"}',
  '{"error":"No"}',
  '{"S":1,"code":200,"DATA":{"code":409,"error":"No"}}',
  '{"S":1,"code":200,"message":"Success","data":{"S":0,"M":"No"}}',
  '{"S":1,"code":200,"data":{"errors":[{"message":"No"}],"data":null}}',
])('hears the no in %s, whatever was to be done for good', async (body) => {
  answer(body);
  const ends = deeds.map(async ({ types, via }) => {
    const end = await via({ actionId: 'any' }, true).catch((error) => error);
    return end.message === 'No' && !end.kind ? 'refused' : [types.start, end];
  });
  expect(new Set(await Promise.all(ends))).toEqual(new Set(['refused']));
});

it.each([
  '{"S":1,"code":200,"message":"Success","success":true,"error":"","errors":[],"data":null}',
  '{"S":1,"code":200,"data":{"code":200,"error":"None"}}',
])('takes no honest yes for a no, such as %s', async (body) => {
  answer(body);
  const ends = deeds.map(({ via }) =>
    via({ actionId: 'any' }, true).then(
      () => 'yes',
      ({ kind }) => kind,
    ),
  );
  // Some can't do without what is missing here.
  expect(new Set(await Promise.all(ends))).toEqual(new Set(['yes', 'unanswered']));
});

it.each(['0', '1', '"00"', '"SUCCESS"'])('leaves open what the server has done by code %s', async (code) => {
  answer(`{"code":${code},"message":"Your card was charged."}`);
  await expect(post('/pay', {})({}, true)).rejects.toMatchObject({
    kind: 'unanswered',
    said: 'Your card was charged.',
  });
});
