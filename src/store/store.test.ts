import { LOGIN_COMPLETE } from '../modules/login/types';
import { SEND_GCASH } from '../modules/sendmoney/types';
import { storage } from '../platform/storage';
import { LOGOUT } from './reducers';
import { savedState, store } from './store';
import { markUnderway } from './underway';

jest.mock('../platform/storage', () => ({
  storage: {
    room: Infinity,
    isShared: true,
    read: async () => undefined,
    write: jest.fn(async () => {}),
  },
}));

const lastWritten = () => jest.mocked(storage.write).mock.lastCall?.[1];

it('writes down at once that money moves, and that it has: timers stand still behind another app', async () => {
  jest.useFakeTimers();
  await savedState.load(store);
  const end = markUnderway(store.dispatch, { message: 'Nobody knows.' });
  expect(lastWritten()).toContain('Nobody knows.');
  end(true);
  expect(lastWritten()).not.toContain('Nobody knows.');
});

it('leaves nothing in a browser of a member who has left but what waits for its end', async () => {
  store.dispatch({ type: LOGIN_COMPLETE, data: { REGCODE: 'VLM1' } });
  store.dispatch({ type: SEND_GCASH.success, data: { first_field: '09171234567' } });
  markUnderway(store.dispatch, { message: 'Nobody knows.', text: 'See you at six' });
  await savedState.flush();
  expect(lastWritten()).toMatch(/09171234567.*See you at six|See you at six.*09171234567/);

  store.dispatch({ type: LOGOUT });
  expect(lastWritten()).toContain('Nobody knows.');
  expect(lastWritten()).not.toMatch(/09171234567|See you at six/);
  expect(store.getState().sendmoney.recentgcash).toHaveLength(1);
});
