import { BILLS_TRANSACTION } from '../modules/billspayment/types';
import { LOGIN_COMPLETE } from '../modules/login/types';
import { SEND_GCASH } from '../modules/sendmoney/types';
import { storage } from '../platform/storage';
import { deeds } from '../store/deeds';
import { DEED_ENDED, LOGOUT } from '../store/reducers';
import { saying } from '../store/sayings';
import { savedState, store } from './store';

jest.mock('../platform/storage', () => ({
  storage: {
    room: Infinity,
    isShared: true,
    read: jest.fn(async () => undefined),
    write: jest.fn(async () => {}),
  },
}));

const writtenAs = (name: string) =>
  jest.mocked(storage.write).mock.calls.findLast(([written]) => written === name)?.[1] ?? '';
const written = () => writtenAs('velmora-key') + writtenAs('velmora-deeds');

it('leaves nothing in a browser of a member who has left but what waits for its end', async () => {
  jest.useFakeTimers();
  await savedState.load(store);
  store.dispatch({ type: LOGOUT });
  expect(writtenAs('velmora-deeds')).toBe('');
  // A phone may refuse its key at the start, and give it a moment later.
  jest.mocked(storage.read).mockRejectedValueOnce('refused');
  await deeds.load().catch(() => {});
  await deeds.kept();
  store.dispatch({ type: LOGIN_COMPLETE, data: { REGCODE: 'VLM1' } });
  store.dispatch({ type: SEND_GCASH.success, data: { regcode: 'VLM1', first_field: '09171234567' } });
  const words = { service: 'Load', whom: '0917', balance: 'PHP 5.00' };
  deeds.begin({ words, message: saying({ message: 'Nobody knows.' }), text: 'See you at six' });
  // The app may end right after money has moved.
  store.dispatch({ type: DEED_ENDED });
  expect(written()).toMatch(/09171234567.*See you at six|See you at six.*09171234567/);

  store.dispatch({ type: LOGOUT });
  expect(written()).toContain('Nobody knows.');
  expect(written()).not.toMatch(/0917|See you at six|PHP 5/);
  expect(store.getState().sendmoney.recentgcash).toHaveLength(1);
});

it('writes nothing of former members once the next one is at the browser, though they find it on their return', async () => {
  const pay = (regcode: string) => {
    const biller = { billerId: 1, billerName: regcode };
    store.dispatch({
      type: BILLS_TRANSACTION.success,
      data: { regcode, biller, fields: [], entries: {}, isForSave: true },
    });
    store.dispatch({ type: SEND_GCASH.success, data: { regcode, first_field: '0917' } });
    deeds.begin({ words: { service: `Load by ${regcode}` }, text: `See you, ${regcode}` });
  };
  store.dispatch({ type: LOGIN_COMPLETE, data: { REGCODE: 'ANA' } });
  pay('ANA');
  store.dispatch({ type: LOGOUT });
  store.dispatch({ type: LOGIN_COMPLETE, data: { REGCODE: 'JOSE' } });
  pay('JOSE');
  await savedState.flush();
  const { bills, sendmoney } = JSON.parse(writtenAs('velmora-key'));
  const left = writtenAs('velmora-deeds');
  expect(bills.saveBiller).toMatchObject([{ regcode: 'JOSE' }]);
  expect(bills.recentTransaction).toMatchObject([{ regcode: 'JOSE' }]);
  expect(sendmoney.recentgcash).toMatchObject([{ regcode: 'JOSE' }]);
  expect(left).toMatch(/Load by ANA.*See you, JOSE/);
  expect(left).not.toContain('See you, ANA');
  expect(store.getState().bills.saveBiller).toHaveLength(2);
});
