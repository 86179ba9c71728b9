import { CREDIT_CARD_PAYMENT, TRANSACTION_HISTORY } from '../modules/hotel/types';
import { LOGIN_COMPLETE, LOGIN_INPROGRESS, LOGIN_SUCCESS } from '../modules/login/types';
import { leftBehind, LOGOUT } from '../store/reducers';
import { rootReducer } from './rootReducer';
import { LOAD } from '../store/savedState';

const start = rootReducer(undefined, { type: 'start' });
const signIn = (state: typeof start, REGCODE: string) =>
  [
    { type: LOGIN_INPROGRESS },
    { type: LOGIN_SUCCESS, data: { REGCODE } },
    { type: LOGIN_COMPLETE, data: { regcode: REGCODE } },
  ].reduce(rootReducer, state);

it('lays a saved state over the initial one, with nothing under way', () => {
  const forgot = { isLoad: true, data: {}, error: {} };
  const login = { isLoggedIn: true, isLoggingIn: true, session: { REGCODE: 'A' }, forgot };
  const state = rootReducer(start, {
    type: LOAD,
    data: { login, register: { verifyingEmail: true }, home: 'damaged' },
  });
  expect(state.login).toEqual({
    ...start.login,
    isLoggedIn: true,
    session: { REGCODE: 'A' },
    forgot: { isLoad: false, data: {}, error: {} },
  });
  expect(state.register).toEqual(start.register);
});

it('takes no saved value of another kind than its readers expect', () => {
  const home = { fund: { data: { length: 1 }, error: null }, activeDrawer: 'Solvano' };
  const state = rootReducer(start, {
    type: LOAD,
    data: { home, login: { session: null, isLoggedIn: true } },
  });
  expect(state.home).toEqual({ ...start.home, activeDrawer: 'Solvano' });
  expect(state.login).toEqual({ ...start.login, isLoggedIn: true });
});

it('reads what another release has saved, and leaves out only what it can read no more', () => {
  const biller = { billerCode: '1', regcode: 'A', entries: { accountno: '123' } };
  const rate = { currency: 'SGD', rate: '42.10', datetime: '' };
  const started = { id: 'pr-1', page: 'https://card.example' };
  const state = rootReducer(start, {
    type: LOAD,
    data: {
      bills: {
        saveBiller: [biller, { ...biller, entries: 'accountno=123' }, 'LUZ'],
        recentTransaction: 'A',
        billers: { billers: [{ billerCode: '1' }], billerCount: 'many' },
      },
      sendmoney: {
        FetchForexRatesResponse: { data: { code: 200, data: { T_DATA: [rate, { rate: {} }] } } },
        CurrencyCebuanaResponse: { data: [{ CUR_ID: 1 }] },
      },
      hotel: { payments: { S1: [started, {}], S2: 'paid' } },
    },
  });
  expect(state.bills).toMatchObject({
    saveBiller: [{ ...biller, billerName: '' }],
    recentTransaction: [],
    billers: { billers: [{ billerCode: '1', billerName: '' }], billerCount: 0 },
  });
  expect(state.sendmoney.FetchForexRatesResponse.data).toMatchObject({ data: { T_DATA: [rate] } });
  expect(state.sendmoney.CurrencyCebuanaResponse).toEqual(start.sendmoney.CurrencyCebuanaResponse);
  expect(state.hotel.payments).toEqual({ S1: [started] });
});

it('keeps a list over a logout for the same member only', () => {
  const left = [
    { type: 'bills/types/GET_BILLERS_SUCCESS', data: [{ billerCode: '1' }] },
    { type: 'login/types/SAVE_FB_DETAILS', data: { name: 'Ana' } },
    { type: 'register/types/REGISTER_INPUT', data: { name: 'Ana' } },
    { type: LOGOUT },
  ].reduce(rootReducer, signIn(start, 'A'));
  expect(JSON.stringify(left)).not.toContain('Ana');
  expect(signIn(left, 'A').bills.billers).toMatchObject({ billers: [{ billerCode: '1' }] });
  const newcomer = signIn(left, 'B');
  expect(newcomer.bills).toEqual(start.bills);
  expect(newcomer.login).toMatchObject({ isLoggedIn: true, session: { REGCODE: 'B' }, lastMember: 'B' });
});

it('forgets the payments of a stay only when the history confirms it, whoever signs in meanwhile', () => {
  const started = { transaction_no: 'S1', id: 'pr-1', page: 'https://card.example' };
  const begun = { type: CREDIT_CARD_PAYMENT.success, data: started };
  // Its answer may also come when its guest has signed out.
  const left = [{ type: LOGOUT }, leftBehind('A', begun)].reduce(rootReducer, signIn(start, 'A'));
  expect(left.hotel.CreateCreditCardPaymentResponse).toEqual(start.hotel.CreateCreditCardPaymentResponse);
  const back = signIn(signIn(left, 'B'), 'A');
  const told = (status: string) => ({
    type: TRANSACTION_HISTORY.success,
    data: { data: [{ transaction_no: 'S1', status }] },
  });
  const pending = rootReducer(back, told('PENDING'));
  expect(pending.hotel.payments).toEqual({ S1: [{ id: 'pr-1', page: 'https://card.example' }] });
  expect(rootReducer(pending, told('SUCCESS')).hotel.payments).toEqual({});
});

it('keeps for all members of the phone whom and what they paid', () => {
  const biller = { billerCode: '1', billerName: 'LUZ', billerDesc: 'LUZPOWER' };
  const paid = {
    regcode: 'A',
    biller,
    fields: [],
    entries: { accountno: '123', amount: '5' },
    isForSave: true,
  };
  const account = { regcode: 'A', first_field: '0917', second_field: 'ANA' };
  const left = [
    { type: 'bills/types/BILLS_TRANSACTION_SUCCESS', data: paid },
    { type: 'sendmoney/types/SEND_GCASH_SUCCESS', data: account },
    { type: LOGOUT },
  ].reduce(rootReducer, signIn(start, 'A'));
  const { bills, sendmoney } = signIn(left, 'B');
  expect(sendmoney.recentgcash).toEqual([account]);
  const { saveBiller, recentTransaction, transaction } = bills;
  expect(saveBiller).toEqual([{ ...biller, regcode: 'A', entries: paid.entries }]);
  expect(recentTransaction).toEqual([{ regcode: 'A', billerDesc: 'LUZPOWER', amount: '5' }]);
  expect(transaction).toEqual(start.bills.transaction);
});
