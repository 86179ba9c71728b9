import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { RestApi } from '../api/RestApi';
import { NavigationService } from '../navigation/NavigationService';
import { alerts, answerAlert } from '../platform/alert';
import { isOffline } from '../platform/network';
import { storage } from '../platform/storage';
import { standingOf } from './deed';
import { nameOf } from './deedName';
import { deeds } from './deeds';
import { wordsOn } from './deedWords';
import { LOGOUT, on, slotsOf } from './reducers';
import { request, steps } from './request';
import { currentMember, sessionMiddleware } from './session';
import { shownEnds } from './shownEnds';
import { fetchfund, fundReducer } from './wallets';

jest.mock('../platform/network', () => ({ isOffline: jest.fn(async () => false) }));
jest.mock('../platform/storage');
jest.useFakeTimers();

const answer = jest.fn();
const upload = jest.fn();

const held = { service: 'Release', releases: 'R9' };

const requests = {
  send: request({
    types: steps('test/types/SEND'),
    slot: 'sent',
    errorResets: ['reset'],
    fields: async (amount: number) => ({ amount, slip: await upload() }),
    via: (): Promise<object> => answer(),
    deed: (amount) => ({ service: 'Send', sum: `PHP ${amount}` }),
    done: () => {},
  }),
  pay: request({
    types: steps('test/types/PAY'),
    fields: (remittance: string, id: string) => ({ remittance, id }),
    via: (): Promise<object> => answer(),
    deed: (remittance) => ({ service: 'Payout', whom: remittance }),
    done: () => {},
  }),
  book: request({
    types: steps('test/types/BOOK'),
    fields: (people: string[]) => ({ people }),
    via: (): Promise<object> => answer(),
    deed: (people) => ({ service: 'Flight', keys: people.map((one) => [one]) }),
    done: () => {},
  }),
  release: request({
    types: steps('test/types/RELEASE'),
    fields: () => ({}),
    via: (): Promise<object> => answer(),
    deed: () => held,
    done: () => {},
  }),
  search: request({
    types: steps('test/types/SEARCH'),
    fields: () => ({}),
    via: (): Promise<object> => answer(),
    tellsOf: () => [{ deed: held, is: 'waits' }],
  }),
  look: request({
    types: steps('test/types/LOOK', '_INPROGRESS'),
    slot: 'seen',
    startsFresh: true,
    fields: () => ({}),
    via: (): Promise<object> => answer(),
    tellsOf: () => [{ deed: { service: 'Payout', whom: 'R1' }, is: 'off' }],
  }),
};

const unknown = { code: 'E_OUTCOME_UNKNOWN', kind: 'unanswered' };
const refused = { code: 401, message: 'No' };

let members = 0;

function createStore() {
  // After a logout, somebody else signs in.
  const session = on<{ REGCODE?: string }>({}, { [LOGOUT]: () => ({ REGCODE: String(++members) }) });
  const login = combineReducers({ session, isLoggedIn: () => true });
  const store = configureStore({
    reducer: combineReducers({
      login,
      home: combineReducers({ fund: fundReducer('reset') }),
      slots: combineReducers(slotsOf(requests)),
    }),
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

/** What its member reads of all whose end no screen tells. */
const told = () => shownEnds.untold().map((deed) => wordsOn(deed).message);

const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  answer.mockReset();
  upload.mockReset().mockResolvedValue('slip.png');
  deeds.list = [];
});

it('asks about what an earlier start has left, though the phone gives its key only now', async () => {
  const { dispatch } = createStore();
  const left = { id: 'a', member: currentMember(), name: nameOf({ service: 'Payout', whom: 'R1' }) };
  const facts = [{ is: 'tried', of: 'a', at: Date.now() }];
  jest.mocked(storage.read).mockResolvedValueOnce(JSON.stringify([{ ...left, facts }]));
  const end = dispatch(requests.pay('R1', 'passport')).place();
  expect(await answerQuestion('No')).toContain('Nobody has read how this ended');
  expect(await end).toBeUndefined();
});

it('keeps the old reply while a request runs, unless the slot starts fresh', async () => {
  const { dispatch, getState } = createStore();
  answer.mockResolvedValue({ id: 1 });
  await dispatch(requests.send(1)).place();
  await dispatch(requests.look());
  arrivals();
  dispatch(requests.send(2)).place();
  dispatch(requests.look());
  await settle();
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
  const end = dispatch(requests.send(1)).place();
  await jest.advanceTimersByTimeAsync(90_000);
  expect(await end).toMatchObject({ error });
  expect(getState().slots.sent).toMatchObject({ isLoad: false, data: {}, error });
});

it('owns up to a fault of the app, and leaves a trace of it', async () => {
  const { dispatch } = createStore();
  const heard = jest.spyOn(console, 'error').mockImplementation();
  const fault = new TypeError('id is undefined');
  answer.mockRejectedValue(fault);
  const error = { message: expect.stringContaining('The app itself has failed') };
  expect(await dispatch(requests.look())).toMatchObject({ error });
  expect(await dispatch(requests.send(1)).place()).toMatchObject({ error: unknown });
  expect(heard.mock.calls).toEqual([[fault], [fault]]);
  heard.mockRestore();
});

it.each([
  ['fails', () => Promise.reject({ message: 'Too large' }), 'Too large'],
  ['never ends', () => new Promise<never>(() => {}), 'Network request failed'],
])('has asked for nothing when its upload %s', async (_, uploading, message) => {
  const { dispatch } = createStore();
  upload.mockImplementation(uploading);
  const end = dispatch(requests.send(1)).place();
  await jest.advanceTimersByTimeAsync(90_000);
  expect((await end)?.error).toMatchObject({ message });
  expect(answer).not.toHaveBeenCalled();
});

/** Answers the question that is asked. */
async function answerQuestion(label: string) {
  await settle();
  const [question] = alerts.waiting;
  answerAlert(question?.buttons.find(({ text }) => text === label));
  return question?.message;
}

it('moves money once for one tap or two, and asks before it does the like of what runs', async () => {
  const { dispatch } = createStore();
  const waiting = arrivals();
  const first = dispatch(requests.pay('R1', 'passport')).place();
  const again = dispatch(requests.pay('R1', 'passport')).place();
  dispatch(requests.pay('R2', 'passport')).place();
  await settle();
  const otherwise = dispatch(requests.pay('r1 ', 'licence')).place();
  expect(await answerQuestion('No')).toMatch(/^Payout\nR1\n.*still being done/s);
  expect(await otherwise).toBeUndefined();
  expect(answer).toHaveBeenCalledTimes(2);
  for (const end of waiting) end({ id: 1 });
  expect(await again).toBe(await first);
});

it('asks before the same once more, for a while after it was done, and as long as nobody knows', async () => {
  const { dispatch } = createStore();
  const pay = () => dispatch(requests.pay('R1', 'passport')).place();
  answer.mockRejectedValueOnce(refused).mockResolvedValue({ id: 1 });
  await pay();
  expect(await pay()).toMatchObject({ reply: { id: 1 } });
  const more = pay();
  expect(await answerQuestion('Yes, once more')).toMatch(
    /^Payout\nR1\n.*:\d\d [AP]M\n\nYou have done this already/,
  );
  expect(await more).toMatchObject({ reply: { id: 1 } });
  await jest.advanceTimersByTimeAsync(11 * 60_000);
  answer.mockRejectedValueOnce({ message: 'Network request failed', kind: 'unanswered' });
  expect(await pay()).toMatchObject({ error: unknown });
  await jest.advanceTimersByTimeAsync(60 * 60_000);
  const unclear = pay();
  expect(await answerQuestion('No')).toMatch(/^Payout\nR1\n.*could not confirm/s);
  expect(await unclear).toBeUndefined();
  await jest.advanceTimersByTimeAsync(24 * 60 * 60_000);
  expect(await pay()).toMatchObject({ reply: { id: 1 } });
  expect(answer).toHaveBeenCalledTimes(5);
});

it('still asks about the others of a group once one of them was booked again', async () => {
  const { dispatch } = createStore();
  const book = (...people: string[]) => dispatch(requests.book(people)).place();
  answer.mockRejectedValueOnce({ message: 'Network request failed', kind: 'unanswered' });
  answer.mockResolvedValue({ id: 1 });
  await book('Ana', 'Ben');
  const ana = book('Ana');
  await answerQuestion('Yes, once more');
  await ana;
  book('Ben');
  expect(await answerQuestion('No')).toContain('could not confirm');
});

it('asks nothing about what was looked up since it ended', async () => {
  const { dispatch } = createStore();
  const waiting = arrivals();
  const pay = () => dispatch(requests.pay('R1', 'passport')).place();
  const lost = pay();
  await settle();
  const early = dispatch(requests.look());
  await settle();
  await jest.advanceTimersByTimeAsync(1);
  waiting[0]?.(Promise.reject({ message: 'Network request failed', kind: 'unanswered' }));
  await lost;
  waiting[1]?.({});
  await early;
  const asked = pay();
  expect(await answerQuestion('No')).toContain('could not confirm');
  await asked;
  answer.mockResolvedValue({ id: 1 });
  await dispatch(requests.look());
  expect(told()).toEqual([]);
  expect(await pay()).toMatchObject({ reply: { id: 1 } });
});

it.each([
  [5000, unknown],
  [90_000, { message: 'Declined' }],
])(
  'believes a declined code once a lost one was looked up after %d ms, if that late',
  async (time, error) => {
    const { dispatch } = createStore();
    answer.mockRejectedValueOnce({ message: 'Network request failed', kind: 'unanswered' });
    await dispatch(requests.release()).place();
    await jest.advanceTimersByTimeAsync(time);
    answer.mockResolvedValueOnce({});
    await dispatch(requests.search());
    await jest.advanceTimersByTimeAsync(1);
    answer.mockRejectedValueOnce({ message: 'Declined', kind: 'declined' });
    expect(await dispatch(requests.release()).place()).toMatchObject({ error });
  },
);

it('leaves open what became of a held send that is held no more, and of a lost release', async () => {
  const { dispatch } = createStore();
  const release = () => dispatch(requests.release()).place();
  answer.mockRejectedValueOnce({ message: 'Nothing waits', kind: 'notHeld' });
  // Nothing has ever waited here: its number may be mistyped.
  expect((await release())?.deed?.doubt).toBeUndefined();
  answer.mockResolvedValueOnce({});
  await dispatch(requests.search());
  await jest.advanceTimersByTimeAsync(1);
  answer.mockRejectedValueOnce({ message: 'Incorrect code' });
  expect((await release())?.deed?.doubt).toBeUndefined();
  expect(deeds.list.map((deed) => standingOf(deed).is)).toEqual(['waits']);
  answer.mockRejectedValueOnce({ message: 'Nothing waits', kind: 'notHeld' });
  expect(await release()).toMatchObject({ error: { message: 'Nothing waits' } });
  expect(deeds.list.map((deed) => standingOf(deed).is)).toEqual(['unknown']);
  const again = release();
  answer.mockRejectedValueOnce({ message: 'Incorrect code' });
  await answerQuestion('Yes, once more');
  expect((await again)?.deed?.doubt).toContain('could not confirm');
});

it('lets its question follow what becomes of the first order, and sends no other before that was read', async () => {
  const { dispatch } = createStore();
  const ends: ((end: Promise<object>) => void)[] = [];
  answer.mockImplementation(() => new Promise((resolve) => ends.push(resolve)));
  const pay = async (id: string) => {
    const end = dispatch(requests.pay('R1', id)).place();
    await settle();
    return { end };
  };
  const questions = () => alerts.waiting.map(({ message }) => message);
  const first = await pay('passport');
  const refused = await pay('licence');
  expect(questions()).toEqual([expect.stringContaining('still being done')]);
  ends[0]?.(Promise.reject({ message: 'No' }));
  expect(await refused.end).toBeUndefined();
  expect(await first.end).toMatchObject({ error: { message: 'No' } });
  expect(questions()).toEqual([]);

  await pay('passport');
  const repeated = await pay('licence');
  ends[1]?.(Promise.resolve({ id: 1 }));
  await settle();
  expect(questions()).toEqual([expect.stringContaining('done this already')]);
  jest.mocked(isOffline).mockResolvedValueOnce(true);
  await answerQuestion('Yes, once more');
  expect(await repeated.end).toMatchObject({ error: { message: expect.stringContaining('offline') } });
  expect(answer).toHaveBeenCalledTimes(2);
});

it('tells what the wallet held before only while nothing else can have changed it', async () => {
  const { dispatch } = createStore();
  answer.mockRejectedValue({ message: 'Network request failed', kind: 'unanswered' });
  jest.spyOn(RestApi, 'callGet').mockResolvedValue({ wallets: [{ name: 'Wallet', balance: 100 }] });
  await dispatch(fetchfund());
  await dispatch(requests.send(1)).place();
  expect(told()).toEqual([expect.stringMatching(/you had PHP 100.00/)]);
  await jest.advanceTimersByTimeAsync(1);
  await dispatch(requests.send(2)).place();
  const silent = expect.not.stringContaining('you had');
  expect(told()).toEqual([silent, silent]);
});

it('tells of what waits only while no page does, and anew once its member has come back to one', () => {
  deeds.begin({ number: '1' })({ is: 'waits', message: 'It waits' }, false);
  expect(told()).toEqual(['It waits']);
  const leave = deeds.openPage(deeds.list);
  const leaveNext = deeds.openPage(deeds.list);
  leaveNext();
  expect(told()).toEqual([]);
  leave();
  expect(told()).toEqual(['It waits']);
  deeds.read(...deeds.list);
  deeds.openPage(deeds.list);
  expect(told()).toEqual([]);
  deeds.leaveScreens();
  expect(told()).toEqual(['It waits']);
});

it('sends nothing without a network, and says so', async () => {
  const { dispatch } = createStore();
  jest.mocked(isOffline).mockResolvedValueOnce(true);
  const error = { message: 'You are offline. Nothing was sent.', kind: 'unanswered' };
  expect(await dispatch(requests.send(1)).place()).toEqual({ error });
  expect(upload).not.toHaveBeenCalled();
});

it('sends nothing for a member who has left, who hears how all ended at the next sign-in', async () => {
  const { dispatch } = createStore();
  const waiting = arrivals();
  dispatch(requests.send(1)).place();
  await settle();
  upload.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 100)));
  const uploading = dispatch(requests.send(2)).place();
  await settle();
  dispatch({ type: LOGOUT });
  waiting[0]?.({ data: { TN: 'T1' } });
  await jest.advanceTimersByTimeAsync(100);
  expect(await uploading).toBeUndefined();
  expect(answer).toHaveBeenCalledTimes(1);
  expect(told()).toEqual([
    'This was accepted.\nTransaction Number: T1',
    'This was not sent, since your session had ended.',
  ]);
});

it('tells later what has ended while a phone was about to begin its view anew', async () => {
  const { dispatch } = createStore();
  jest.spyOn(NavigationService, 'hasView').mockReturnValueOnce(false);
  answer.mockResolvedValue({ data: { TN: 'T1' } });
  await dispatch(requests.send(1)).place();
  expect(told()).toEqual(['This was accepted.\nTransaction Number: T1']);
});

it('says at the next sign-in that nothing was sent, where the server had ended the session', async () => {
  const { dispatch } = createStore();
  answer.mockRejectedValue({ message: 'Please log in again', kind: 'sessionLost' });
  await dispatch(requests.send(1)).place();
  dispatch({ type: LOGOUT });
  expect(told()).toEqual(['This was not sent, since your session had ended.']);
});

it('keeps a refusal for a member who has left, without the code that may mean their ended session', async () => {
  const { dispatch } = createStore();
  answer.mockImplementation(() => new Promise((_, reject) => setTimeout(() => reject(refused), 100)));
  dispatch(requests.send(1)).place();
  await settle();
  dispatch({ type: LOGOUT });
  await jest.advanceTimersByTimeAsync(100);
  expect(told()).toEqual(['No']);
});

it("brings nothing after a logout, and leaves the next member's request under way", async () => {
  const { dispatch, getState } = createStore();
  const waiting = arrivals();
  const former = dispatch(requests.send(1)).place();
  await settle();
  dispatch({ type: LOGOUT });
  dispatch(requests.send(1)).place();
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

it('tells the store of a success that is for good even if overtaken', async () => {
  const { dispatch, getState } = createStore();
  const waiting = arrivals();
  const first = dispatch(requests.send(1)).place();
  await settle();
  dispatch(requests.send(2)).place();
  waiting[0]?.({ id: 1 });
  await first;
  expect(getState().slots.sent).toEqual({ isLoad: true, data: { id: 1 }, error: {} });
});
