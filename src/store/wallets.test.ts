import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { RestApi } from '../api/RestApi';
import { PlainReply } from '../api/RestRequest';
import { fetchfund, fundReducer } from './wallets';

const wallets = [
  { name: 'Wallet', balance: 100 },
  { name: 'SGD', balance: '7.50' },
];

const createStore = () =>
  configureStore({ reducer: combineReducers({ fund: fundReducer('reset', 'paid') }) });

it.each([
  ['a failure', () => Promise.reject({ message: 'Network request failed' }), 'Network request failed'],
  [
    'a reply that is no JSON',
    () => Promise.resolve(new PlainReply('')),
    'The server sent no readable answer',
  ],
  ['an empty reply', () => Promise.resolve({}), 'The server sent no readable answer'],
  ['wallets that are no list', () => Promise.resolve({ wallets: 'x' }), 'The server sent no readable answer'],
])('keeps the last wallets after %s', async (_, answer, message) => {
  const { dispatch, getState } = createStore();
  const get = jest.spyOn(RestApi, 'callGet').mockResolvedValue({ wallets });
  await dispatch(fetchfund());
  get.mockImplementation(answer);
  await dispatch(fetchfund());
  expect(getState().fund).toMatchObject({ isLoad: false, data: wallets });
  expect(getState().fund.error.message).toContain(message);
});

it('gives each wallet its place, however odd the ones before it are', async () => {
  const { dispatch, getState } = createStore();
  const get = jest
    .spyOn(RestApi, 'callGet')
    .mockResolvedValue({ wallets: [null, { balance: 5 }, ...wallets] });
  await dispatch(fetchfund());
  expect(getState().fund.data).toEqual([{ name: '', balance: '—' }, { name: '', balance: 5 }, ...wallets]);
  get.mockResolvedValue({ EMAIL: 'a@b.ph', wallets: null });
  await dispatch(fetchfund());
  expect(getState().fund).toMatchObject({ data: [], error: {} });
});

it.each([
  [1250.5, 1250.5],
  [0, 100],
  ['', 100],
  [undefined, 100],
])(
  'after a payment that tells the balance %p, the peso wallet holds %p',
  async (balanceAfterSender, balance) => {
    const { dispatch, getState } = createStore();
    jest.spyOn(RestApi, 'callGet').mockResolvedValue({ wallets });
    await dispatch(fetchfund());
    dispatch({ type: 'paid', data: { balanceAfterSender } });
    expect(getState().fund.data).toEqual([{ name: 'Wallet', balance }, wallets[1]]);
  },
);
