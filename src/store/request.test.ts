import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { moment } from '../forms/moment';
import { LOGOUT, on, slotsOf } from './reducers';
import { request, steps } from './request';
import { sessionMiddleware } from './session';
import { underway } from './underway';

jest.useFakeTimers();

const answer = jest.fn();
const upload = jest.fn();

const requests = {
  send: request({
    types: steps('test/types/SEND'),
    slot: 'sent',
    errorResets: ['reset'],
    fields: async (amount: number) => ({ amount, slip: await upload() }),
    via: (): Promise<object> => answer(),
    deed: (amount) => amount,
    done: () => {},
  }),
  pay: request({
    types: steps('test/types/PAY'),
    fields: (remittance: string, id: string) => ({ remittance, id }),
    via: (): Promise<object> => answer(),
    deed: (remittance) => remittance.trim().toUpperCase(),
    done: () => {},
  }),
  look: request({
    types: steps('test/types/LOOK', '_INPROGRESS'),
    slot: 'seen',
    startsFresh: true,
    fields: () => ({}),
    via: (): Promise<object> => answer(),
  }),
};

/** Nothing is older. */
const now = { since: Infinity };

const unknown = { code: 'E_OUTCOME_UNKNOWN', kind: 'unanswered' };
const refused = { code: 401, message: 'No' };

let members = 0;

function createStore() {
  // After a logout, somebody else signs in.
  const session = on<{ REGCODE?: string }>({}, { [LOGOUT]: () => ({ REGCODE: String(++members) }) });
  const login = combineReducers({ session, isLoggedIn: () => true });
  const store = configureStore({
    reducer: combineReducers({ login, underway, slots: combineReducers(slotsOf(requests)) }),
    middleware: (defaults) => defaults().concat(sessionMiddleware),
  });
  store.dispatch({ type: LOGOUT }); // ends what an earlier test left under way
  return store;
}

/** Lets requests arrive one by one. */
function arrivals() {
  const waiting: ((reply: object) => void)[] = [];
  answer.mockImplementation(() => new Promise((resolve) => waiting.push(resolve)));
  return waiting;
}

const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  answer.mockReset();
  upload.mockReset().mockResolvedValue('slip.png');
});

it('keeps the old reply while a request runs, unless the slot starts fresh', async () => {
  const { dispatch, getState } = createStore();
  answer.mockResolvedValue({ id: 1 });
  await dispatch(requests.send(1)).start(now);
  await dispatch(requests.look());
  arrivals();
  dispatch(requests.send(1)).start(now);
  dispatch(requests.look());
  expect(getState().slots.sent).toEqual({ isLoad: true, data: { id: 1 }, error: {} });
  expect(getState().slots.seen).toEqual({ isLoad: true, data: {}, error: {} });
});

it.each([
  [
    'a cut connection',
    () => Promise.reject({ message: 'Network request failed', kind: 'unanswered' }),
    unknown,
  ],
  ['no word at all', () => new Promise<never>(() => {}), unknown],
  [
    'a fault that the server explains',
    () => Promise.reject({ said: 'No', kind: 'unanswered' }),
    { ...unknown, message: expect.stringMatching(/could not confirm.*The server said: No$/s) },
  ],
  ['a refusal', () => Promise.reject(refused), refused],
])('says of money sent, after %s, only what is known', async (_, reply, error) => {
  const { dispatch, getState } = createStore();
  answer.mockImplementation(reply);
  const end = dispatch(requests.send(1)).start(now);
  await jest.advanceTimersByTimeAsync(90_000);
  expect(await end).toMatchObject({ error });
  expect(getState().slots.sent).toMatchObject({ isLoad: false, data: {}, error });
  expect(getState().underway).toEqual({});
});

it('owns up to a fault of the app, and leaves a trace of it', async () => {
  const { dispatch } = createStore();
  const heard = jest.spyOn(console, 'error').mockImplementation();
  const fault = new TypeError('id is undefined');
  answer.mockRejectedValue(fault);
  const error = { message: expect.stringContaining('The app itself has failed') };
  expect(await dispatch(requests.look())).toMatchObject({ error });
  expect(await dispatch(requests.send(1)).start(now)).toMatchObject({ error: unknown });
  expect(heard.mock.calls).toEqual([[fault], [fault]]);
  heard.mockRestore();
});

it.each([
  ['fails', () => Promise.reject({ message: 'Too large' }), 'Too large'],
  ['never ends', () => new Promise<never>(() => {}), 'Network request failed'],
])('has asked for nothing when its upload %s', async (_, uploading, message) => {
  const { dispatch } = createStore();
  upload.mockImplementation(uploading);
  const end = dispatch(requests.send(1)).start(now);
  await jest.advanceTimersByTimeAsync(90_000);
  expect((await end)?.error).toMatchObject({ message });
  expect(answer).not.toHaveBeenCalled();
});

it('moves money once for one wish, however often it is pressed, and whatever else is said of it', async () => {
  const { dispatch } = createStore();
  const waiting = arrivals();
  const first = dispatch(requests.pay('R1', 'passport')).start(now);
  const again = dispatch(requests.pay('R1', 'passport')).start(now);
  const otherwise = dispatch(requests.pay('r1 ', 'licence')).start(now);
  dispatch(requests.pay('R2', 'passport')).start(now);
  await settle();
  expect(answer).toHaveBeenCalledTimes(2);
  expect(await otherwise).toEqual({ error: { message: expect.stringContaining('being done already') } });
  waiting[0]?.({ id: 1 });
  expect(await again).toBe(await first);
});

it('does nothing again that was entered before its like had ended', async () => {
  const { dispatch } = createStore();
  const payFrom = (since: number) => dispatch(requests.pay('R1', 'passport')).start({ since });
  answer.mockRejectedValueOnce(refused).mockResolvedValue({ id: 1 });
  const before = moment();
  await payFrom(before);
  expect(await payFrom(before)).toMatchObject({ reply: { id: 1 } });
  expect(await payFrom(before)).toEqual({
    error: { message: expect.stringContaining('start anew') },
    // What was entered is of no use any more.
    over: 'flow',
  });
  expect(await payFrom(moment())).toMatchObject({ reply: { id: 1 } });
  expect(answer).toHaveBeenCalledTimes(3);
});

it('sends nothing for a member who has left, who hears how all ended at the next sign-in', async () => {
  const { dispatch, getState } = createStore();
  const waiting = arrivals();
  dispatch(requests.send(1)).start(now);
  await settle();
  upload.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 100)));
  const uploading = dispatch(requests.send(2)).start(now);
  dispatch({ type: LOGOUT });
  waiting[0]?.({ id: 1 });
  await jest.advanceTimersByTimeAsync(100);
  expect(await uploading).toBeUndefined();
  expect(answer).toHaveBeenCalledTimes(1);
  expect(Object.values(getState().underway)).toMatchObject([
    { message: 'This was accepted after you had signed out.' },
    { message: 'This was not sent, since you had signed out.' },
  ]);
});

it('keeps a refusal for a member who has left, without the code that may mean their ended session', async () => {
  const { dispatch, getState } = createStore();
  answer.mockImplementation(() => new Promise((_, reject) => setTimeout(() => reject(refused), 100)));
  dispatch(requests.send(1)).start(now);
  await settle();
  dispatch({ type: LOGOUT });
  await jest.advanceTimersByTimeAsync(100);
  expect(Object.values(getState().underway)).toEqual([{ message: 'No', member: expect.any(String) }]);
});

it("brings nothing after a logout, and leaves the next member's request under way", async () => {
  const { dispatch, getState } = createStore();
  const waiting = arrivals();
  const former = dispatch(requests.send(1)).start(now);
  await settle();
  dispatch({ type: LOGOUT });
  dispatch(requests.send(1)).start(now);
  waiting[0]?.({ id: 'of the former member' });
  expect(await former).toBeUndefined();
  expect(getState().slots.sent).toEqual({ isLoad: true, data: {}, error: {} });
});

it('gives each question its own answer, while the slot follows the newest', async () => {
  const { dispatch, getState } = createStore();
  const waiting = arrivals();
  const old = dispatch(requests.look());
  const newest = dispatch(requests.look());
  await settle();
  waiting[0]?.({ id: 'old' });
  expect(await old).toMatchObject({ reply: { id: 'old' } });
  expect(getState().slots.seen).toMatchObject({ isLoad: true, data: {} });
  waiting[1]?.({ id: 'new' });
  await newest;
  expect(getState().slots.seen).toMatchObject({ isLoad: false, data: { id: 'new' } });
});

it('marks what is for good until it ends, and tells the store of its success even if overtaken', async () => {
  const { dispatch, getState } = createStore();
  const waiting = arrivals();
  const first = dispatch(requests.send(1)).start(now);
  await settle();
  expect(Object.values(getState().underway)).toMatchObject([unknown]);
  dispatch(requests.send(2)).start(now);
  waiting[0]?.({ id: 1 });
  await first;
  expect(getState().slots.sent).toEqual({ isLoad: true, data: { id: 1 }, error: {} });
});
