import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { replyWithoutBody } from '../api/RestRequest';
import { LOGOUT, on, slotsOf } from './reducers';
import { outcomeUnknown, request, steps, whole } from './request';
import { sessionMiddleware } from './session';

jest.useFakeTimers();

const answer = jest.fn();
const followUp = jest.fn();

const requests = {
  send: request({
    types: steps('test/types/SEND'),
    slot: 'sent',
    errorResets: ['reset'],
    movesMoney: true,
    fields: (amount: number) => ({ amount }),
    via: (): Promise<object> => answer(),
    keep: whole,
    then: followUp,
  }),
  look: request({
    types: steps('test/types/LOOK', '_INPROGRESS'),
    slot: 'seen',
    startsFresh: true,
    fields: () => ({}),
    via: (): Promise<object> => answer(),
    keep: whole,
  }),
};

function createStore() {
  const login = combineReducers({ session: on({}, {}) });
  const store = configureStore({
    reducer: combineReducers({ login, slots: combineReducers(slotsOf(requests)) }),
    middleware: (defaults) => defaults().concat(sessionMiddleware),
  });
  store.dispatch({ type: LOGOUT }); // ends what an earlier test left under way
  return store;
}

it('keeps the old reply while a request runs, unless the slot starts fresh', async () => {
  const { dispatch, getState } = createStore();
  answer.mockResolvedValue({ id: 1 });
  await dispatch(requests.send(1));
  await dispatch(requests.look());
  answer.mockReturnValue(new Promise(() => {}));
  dispatch(requests.send(1));
  dispatch(requests.look());
  expect(getState().slots.sent).toEqual({ isLoad: true, data: { id: 1 }, error: {} });
  expect(getState().slots.seen).toEqual({ isLoad: true, data: {}, error: {} });
});

it('keeps a success whose follow-up fails', async () => {
  const { dispatch, getState } = createStore();
  jest.spyOn(console, 'error').mockImplementation();
  answer.mockResolvedValue({ id: 1 });
  followUp.mockImplementation(() => {
    throw new Error('no such screen');
  });
  await dispatch(requests.send(1));
  expect(getState().slots.sent).toMatchObject({ data: { id: 1 }, error: {} });
});

it.each([
  [
    'a cut connection',
    () => Promise.reject({ message: 'Network request failed', unanswered: true }),
    outcomeUnknown,
  ],
  ['a success without a readable body', () => Promise.resolve(replyWithoutBody), outcomeUnknown],
  ['no word at all', () => new Promise<never>(() => {}), outcomeUnknown],
  ['a refusal', () => Promise.reject({ code: 401, message: 'No' }), { code: 401, message: 'No' }],
])('says of money sent, after %s, only what is known', async (_, reply, error) => {
  const { dispatch, getState } = createStore();
  answer.mockImplementation(reply);
  const end = dispatch(requests.send(1));
  await jest.advanceTimersByTimeAsync(90_000);
  await end;
  expect(getState().slots.sent).toEqual({ isLoad: false, data: {}, error });
});

it('moves money once, however often it is asked to', async () => {
  const { dispatch } = createStore();
  followUp.mockReset();
  answer.mockReset().mockResolvedValue({ id: 1 });
  await Promise.all([dispatch(requests.send(1)), dispatch(requests.send(1))]);
  expect(answer).toHaveBeenCalledTimes(1);
  await dispatch(requests.send(1));
  expect(answer).toHaveBeenCalledTimes(2);
});

it("drops a reply that comes after a logout, and leaves the next member's request under way", async () => {
  const { dispatch, getState } = createStore();
  followUp.mockClear();
  let arrive = (_: object) => {};
  answer
    .mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)))
    .mockReturnValue(new Promise(() => {}));
  const running = dispatch(requests.send(1));
  dispatch({ type: LOGOUT });
  dispatch(requests.send(2));
  arrive({ id: 'of the former member' });
  await running;
  expect(getState().slots.sent).toEqual({ isLoad: true, data: {}, error: {} });
  expect(followUp).not.toHaveBeenCalled();
});

it('takes no late answer for that of a newer request', async () => {
  const { dispatch, getState } = createStore();
  const arrivals: ((reply: object) => void)[] = [];
  answer.mockReset().mockImplementation(() => new Promise((resolve) => arrivals.push(resolve)));
  const overtaken = dispatch(requests.look());
  const newest = dispatch(requests.look());
  await Promise.resolve();
  arrivals[0]?.({ id: 'old' });
  await overtaken;
  expect(getState().slots.seen).toMatchObject({ isLoad: true, data: {} });
  arrivals[1]?.({ id: 'new' });
  await newest;
  expect(getState().slots.seen).toMatchObject({ isLoad: false, data: { id: 'new' } });
});
