import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';

import { accountsetting } from '../modules/accountsetting/AccountSettingNavigator';
import { airbnb } from '../modules/airbnb/AirBnbNavigator';
import { bills } from '../modules/billspayment/BillsPaymentNavigator';
import { cashin } from '../modules/cashin/CashInNavigator';
import { domestic } from '../modules/domestic/DomesticNavigator';
import { home } from '../modules/home/HomeNavigator';
import { homeregistration } from '../modules/homeregistration/HomeRegistrationNavigator';
import { hotel } from '../modules/hotel/HotelNavigator';
import { insurance } from '../modules/insurance/InsuranceNavigator';
import { international } from '../modules/international/InternationalNavigator';
import { kyc } from '../modules/kyc/KYCNavigator';
import { loading } from '../modules/loading/BuyloadNavigator';
import { login } from '../modules/login/LoginNavigator';
import { register } from '../modules/register/SignupNavigation';
import { LOGIN_COMPLETE } from '../modules/login/types';
import { members } from '../modules/members/MembersNavigator';
import { network } from '../modules/network/NetworkNavigator';
import { remittance } from '../modules/remittance/RemittanceNavigator';
import { report } from '../modules/report/ReportNavigator';
import { sendmoney } from '../modules/sendmoney/SendMoneyNavigator';
import { velmorashop } from '../modules/velmorashop/VelmoraShopNavigator';
import { isFilled, LOGOUT, type DataAction } from './reducers';
import { FORGET, LOAD, type Tree } from './savedState';
import type { SessionRecord } from './session';

const reducers = {
  login,
  register,
  home,
  loading,
  remittance,
  report,
  kyc,
  bills,
  sendmoney,
  cashin,
  accountsetting,
  network,
  members,
  domestic,
  international,
  airbnb,
  hotel,
  insurance,
  homeregistration,
  velmorashop,
};

const slices = combineReducers(reducers);

export type RootState = ReturnType<typeof slices>;

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (state && action.type === LOAD) return restored(state, action);
  if (action.type === FORGET) return slices(undefined, action);
  if (state && action.type === LOGOUT) return afterLogout(state);
  if (state && action.type === LOGIN_COMPLETE && isNewcomer(state, action)) {
    return slices(withoutFormerMember(state), action);
  }
  return slices(state, action);
}

type SliceReducer = ((...args: never) => object) & { outlives?: readonly string[] };

/** What a logout leaves: each slice says what outlives it. */
function afterLogout(state: RootState): RootState {
  const tree: Tree = { ...state };
  const slicesLeft = Object.entries<SliceReducer>(reducers).map(([name, { outlives = [] }]) => {
    const values = Object.entries(tree[name] ?? {});
    return [name, Object.fromEntries(values.filter(([key]) => outlives.includes(key)))];
  });
  return restored(slices(undefined, { type: LOGOUT }), {
    type: LOGOUT,
    data: Object.fromEntries(slicesLeft),
  });
}

/** The state with the loaded values over it. No request outlives the process, so none is under way. */
function restored(state: RootState, { data: loaded = {} }: DataAction<Tree>): RootState {
  const merged = Object.entries(state).map(([name, slice]) => [name, laidOver(slice, loaded[name])]);
  return Object.fromEntries(merged);
}

function laidOver(initial: object, saved: unknown): object {
  if (!isRecord(saved)) return initial;
  const merged = Object.entries(initial).map(([key, value]) => [
    key,
    inProgressFlags.has(key) ? false : restoredValue(value, saved[key]),
  ]);
  return Object.fromEntries(merged);
}

/** A saved value of another kind, from a fault or another version, would break whoever reads it. */
function restoredValue(initial: unknown, saved: unknown) {
  if (isRecord(initial) && isFilled(initial)) return laidOver(initial, saved);
  const isSameKind = typeof saved === typeof initial && saved !== null;
  // The empty record stands for no reply yet, and a reply may be a list.
  return isSameKind && (Array.isArray(saved) || !Array.isArray(initial)) ? saved : initial;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const inProgressFlags = new Set([
  'isLoad',
  'isLoadMore',
  'isLoggingIn',
  'isRegInProg',
  'isVerifyInProg',
  'requestingEmailOTP',
  'requestingMobileOTP',
  'verifyingEmail',
  'verifyingMobile',
  'uploadingImage',
  'isFundRequest',
  'isLoadInProgress',
  'isPlancodeInProgress',
  'isInternationalInProgress',
  'isFetchInProgress',
]);

function isNewcomer({ login }: RootState, { data }: DataAction<SessionRecord>) {
  const code = data?.regcode ?? data?.REGCODE ?? login.session.REGCODE;
  return login.lastMember !== '' && login.lastMember !== code;
}

/**
 * Some lists outlive a logout for the same member's next visit; nobody else shall find them. Those of bills know
 * whose each record is, and stay for all.
 */
function withoutFormerMember({ login, bills }: RootState): RootState {
  const initial = slices(undefined, { type: 'initial' });
  const { saveBiller, recentTransaction } = bills;
  return {
    ...initial,
    login: { ...initial.login, session: login.session },
    bills: { ...initial.bills, saveBiller, recentTransaction },
  };
}
