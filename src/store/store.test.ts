import { BILLS_TRANSACTION } from '../modules/billspayment/types';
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

it('writes nothing of former members once the next one is at the browser, though they find it on their return', async () => {
  const pay = (regcode: string) => {
    const biller = { billerId: 1, billerName: regcode, fields: [] };
    store.dispatch({
      type: BILLS_TRANSACTION.success,
      data: { regcode, biller, entries: {}, isForSave: true },
    });
    markUnderway(store.dispatch, { message: `Nobody knows, ${regcode}.`, text: `See you, ${regcode}` });
  };
  store.dispatch({ type: LOGIN_COMPLETE, data: { REGCODE: 'ANA' } });
  pay('ANA');
  store.dispatch({ type: LOGOUT });
  store.dispatch({ type: LOGIN_COMPLETE, data: { REGCODE: 'JOSE' } });
  pay('JOSE');
  await savedState.flush();
  const { bills, report } = JSON.parse(lastWritten() ?? '');
  expect(bills.saveBiller).toMatchObject([{ regcode: 'JOSE' }]);
  expect(bills.recentTransaction).toMatchObject([{ regcode: 'JOSE' }]);
  expect(JSON.stringify(report)).toMatch(/Nobody knows, ANA.*See you, JOSE/);
  expect(JSON.stringify(report)).not.toContain('See you, ANA');
  expect(store.getState().bills.saveBiller).toHaveLength(2);
});
