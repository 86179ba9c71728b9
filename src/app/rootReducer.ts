import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { safeParse, type GenericSchema } from 'valibot';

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
import { LEFT_BEHIND, LOGOUT, type DataAction, type LeftBehind } from '../store/reducers';
import { FORGET, LOAD, type Tree } from '../store/savedState';
import type { SessionRecord } from '../store/session';
import type { RootState } from '../store/useStore';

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

type Slices = ReturnType<typeof slices>;

declare module '../store/useStore' {
  interface RootState extends Slices {}
}

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (state && action.type === LOAD) return restored(state, saved, action.data);
  if (action.type === FORGET) return slices(undefined, action);
  if (state && action.type === LOGOUT) return afterLogout(state);
  if (state && action.type === LEFT_BEHIND) return withLeftBehind(state, action);
  if (state && action.type === LOGIN_COMPLETE && isNewcomer(state, action)) {
    return slices(withoutFormerMember(state), action);
  }
  return slices(state, action);
}

/** The parts of a record by their names: each says what it must be, or has parts of its own. */
interface Parts {
  readonly [name: string]: GenericSchema | Parts | undefined;
}

interface SliceReducer {
  (...args: never): object;
  kept?: { saved?: Parts; forMember?: readonly string[]; forAll?: readonly string[] };
}

const sliceReducers = Object.entries<SliceReducer>(reducers);

const saved: Parts = Object.fromEntries(sliceReducers.map(([name, { kept }]) => [name, kept?.saved ?? {}]));

/** The state with the loaded values over it. What can't be read costs only itself. */
function restored<Held>(held: Held, parts: Parts | undefined, loaded: unknown): Held;
function restored(held: unknown, parts: Parts = {}, loaded: unknown) {
  if (!isRecord(held) || !isRecord(loaded)) return held;
  const values = Object.entries(parts).map(([name, part]) => {
    if (!isSchema(part)) return [name, restored(held[name], part, loaded[name])];
    const { success, output } = safeParse(part, loaded[name]);
    return [name, success ? output : held[name]];
  });
  return { ...held, ...Object.fromEntries(values) };
}

/** What of the state is written down. */
export const savedPart = (tree: Tree): Tree => partOf(tree, saved);

/** Where others could read it, only the member's own rows are written of the lists for all. */
export function withoutOthers(state: RootState): Tree {
  const member = shown(state.login.session.REGCODE);
  const isOwn = ({ regcode }: { regcode: string }) => regcode === member;
  const tree: Tree = { ...state };
  for (const [name, { kept }] of sliceReducers) {
    for (const [key, list] of Object.entries(tree[name] ?? {})) {
      if (!kept?.forAll?.includes(key) || !Array.isArray(list)) continue;
      tree[name] = { ...tree[name], [key]: list.filter(isOwn) };
    }
  }
  return tree;
}

/** Made once for each record, since whoever writes it down knows an unchanged one by its identity. */
const partsMade = new WeakMap<object, object>();

function partOf(whole: Record<string, unknown>, parts?: Parts): Tree;
function partOf(whole: Record<string, unknown>, parts: Parts = {}): object {
  const made = partsMade.get(whole);
  if (made) return made;
  const part: Record<string, unknown> = {};
  for (const [name, inner] of Object.entries(parts)) {
    const value = whole[name];
    if (name in whole) part[name] = isSchema(inner) || !isRecord(value) ? value : partOf(value, inner);
  }
  partsMade.set(whole, part);
  return part;
}

const isSchema = (part: GenericSchema | Parts = {}): part is GenericSchema => part.kind === 'schema';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What a logout leaves. */
const afterLogout = (state: RootState) => withKept(slices(undefined, { type: LOGOUT }), state, true);

function withLeftBehind(state: RootState, { data }: DataAction<LeftBehind>) {
  if (!data) return state;
  return withKept(state, slices(state, data.success), state.login.lastMember === data.member);
}

/** New slices, with what each keeps of the former ones: for all, or also for the same member. */
function withKept(fresh: RootState, former: RootState, isSameMember: boolean): RootState;
function withKept(fresh: Tree, former: Tree, isSameMember: boolean) {
  const kept = sliceReducers.map(([name, { kept: { forMember = [], forAll = [] } = {} }]) => {
    const keys = isSameMember ? [...forMember, ...forAll] : forAll;
    const ofFormer = Object.entries(former[name] ?? {}).filter(([key]) => keys.includes(key));
    return [name, { ...fresh[name], ...Object.fromEntries(ofFormer) }];
  });
  return Object.fromEntries(kept);
}

function isNewcomer({ login }: RootState, { data }: DataAction<SessionRecord>) {
  const code = shown(data?.regcode ?? data?.REGCODE ?? login.session.REGCODE);
  return login.lastMember !== '' && login.lastMember !== code;
}

/** What outlives a logout is for the same member's next visit, but for what each slice keeps for all. */
function withoutFormerMember(state: RootState): RootState {
  const fresh = withKept(slices(undefined, { type: 'initial' }), state, false);
  return { ...fresh, login: { ...fresh.login, session: state.login.session } };
}
