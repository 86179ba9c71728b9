import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';

import { shown } from '../api/answers';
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
import { LOGIN_COMPLETE } from '../modules/login/types';
import { members } from '../modules/members/MembersNavigator';
import { network } from '../modules/network/NetworkNavigator';
import { register } from '../modules/register/SignupNavigation';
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

/** The state with the loaded values over it. */
function restored(state: RootState, { data = {} }: DataAction<Tree>): RootState {
  return laidOver(state, savedPart(data));
}

interface SliceReducer {
  (...args: never): object;
  kept?: { saved?: readonly string[]; forMember?: readonly string[]; forAll?: readonly string[] };
}

/** The parts of all slices that each slice names itself. */
function partsOf(tree: Tree, named: (kept: NonNullable<SliceReducer['kept']>) => readonly string[]): Tree {
  const parts = Object.entries<SliceReducer>(reducers).map(([name, { kept = {} }]) => [
    name,
    partOf(tree[name], named(kept)),
  ]);
  return Object.fromEntries(parts);
}

/** What a logout leaves. */
function afterLogout(state: RootState): RootState {
  const left = partsOf({ ...state }, ({ forMember = [], forAll = [] }) => [...forMember, ...forAll]);
  return laidOver(slices(undefined, { type: LOGOUT }), left);
}

/** What of the state is written down, and read again. */
export const savedPart = (tree: Tree) => partsOf(tree, ({ saved = [] }) => saved);

/** The named keys of a record. "billers.data" names a key of a record within. */
function partOf(whole: unknown, paths: readonly string[]): object {
  if (!isRecord(whole)) return {};
  const part: Record<string, unknown> = {};
  for (const path of paths) {
    const [name = '', key] = path.split('.');
    if (name in whole) part[name] = key ? innerPart(whole[name], name, paths) : whole[name];
  }
  return part;
}

/** Made once for each record, since whoever writes it down knows an unchanged one by its identity. */
const innerParts = new WeakMap<object, object>();

function innerPart(inner: unknown, name: string, paths: readonly string[]) {
  if (!isRecord(inner)) return inner;
  const keys = paths.filter((path) => path.startsWith(`${name}.`)).map((path) => path.slice(name.length + 1));
  const part = innerParts.get(inner) ?? partOf(inner, keys);
  innerParts.set(inner, part);
  return part;
}

/** A value of another kind, from a fault or another version, would break whoever reads it. */
function laidOver<Initial extends object>(initial: Initial, loaded: unknown): Initial;
function laidOver(initial: object, loaded: unknown): object {
  if (!isRecord(loaded)) return initial;
  const merged = Object.entries(initial).map(([key, value]) => [key, restoredValue(value, loaded[key])]);
  return Object.fromEntries(merged);
}

function restoredValue(initial: unknown, loaded: unknown) {
  if (isRecord(initial) && isFilled(initial)) return laidOver(initial, loaded);
  const isSameKind = typeof loaded === typeof initial && loaded !== null;
  // The empty record stands for no reply yet, and a reply may be a list.
  return isSameKind && (Array.isArray(loaded) || !Array.isArray(initial)) ? loaded : initial;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function isNewcomer({ login }: RootState, { data }: DataAction<SessionRecord>) {
  const code = shown(data?.regcode ?? data?.REGCODE ?? login.session.REGCODE);
  return login.lastMember !== '' && login.lastMember !== code;
}

/** What outlives a logout is for the same member's next visit, but for what each slice keeps for all. */
function withoutFormerMember(state: RootState): RootState {
  const initial = slices(undefined, { type: 'initial' });
  const { session } = state.login;
  return {
    ...laidOver(
      initial,
      partsOf({ ...state }, ({ forAll = [] }) => forAll),
    ),
    login: { ...initial.login, session },
  };
}
