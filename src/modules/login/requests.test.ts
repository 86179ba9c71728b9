import { createStore } from '../../app/store';
import { requests } from './requests';

jest.mock('../../platform/storage');

const answer = (status: number, body: object) =>
  jest.spyOn(global, 'fetch').mockResolvedValue(new Response(JSON.stringify(body), { status }));

it('tells a device that is not activated from a refused password', async () => {
  const { dispatch, getState } = createStore();
  answer(411, { code: 411, data: 'Open the link' });
  await dispatch(requests.login('ana', 'secret'));
  expect(getState().login).toMatchObject({
    verification: 'Open the link',
    loginFailed: {},
    isLoggingIn: false,
  });
  answer(411, { code: 411, data: null, message: 'Activate it' });
  await dispatch(requests.login('ana', 'secret'));
  expect(getState().login.verification).toBe('Activate it');
  answer(400, { code: '411', message: 'No' });
  await dispatch(requests.login('ana', 'secret'));
  expect(getState().login).toMatchObject({ verification: {}, loginFailed: { message: 'No' } });
});

it('keeps the whole record of the member, which some services want back', async () => {
  const { dispatch, getState } = createStore();
  const member = { REGCODE: 'F1', SYSTEM_KEY_TOKEN: { token: 't', from: 7 }, MIDDLENAME: '', EMAIL: null };
  answer(200, { code: 200, data: member });
  await dispatch(requests.login('ana', 'secret'));
  expect(getState().login.session).toMatchObject(member);
});

it('says that a user name is taken only when the server refuses it', async () => {
  const { dispatch } = createStore();
  const check = requests.newRegUsernameValidation({ username: 'ana' });
  answer(200, { S: 0, M: 'Exists' });
  expect((await dispatch(check))?.error?.message).toBe(
    'Username has already taken. Please try different username!',
  );
  jest.spyOn(global, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  expect((await dispatch(check))?.error?.message).toBe('Network request failed');
});
