import { isAction, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { custom } from 'valibot';

import { shown, type Carried } from '../api/answers';
import { CurrentApi } from '../api/RestApi';
import { setSigner } from '../api/signature';
import { centavos, currencyOf, moneyText } from '../money';
import { DEED_ENDED, LOGOUT } from './reducers';
import { FORGET } from './savedState';
import type { RootState } from './useStore';

/**
 * The signed-in member, as the servers have written it: some want it back whole. These are the fields that the app knows
 * of; `shown` reads them.
 */
export interface SessionRecord {
  /** the member code, the account's key */
  REGCODE?: Carried;
  SYSTEM_KEY_TOKEN?: { token?: Carried } | null;
  FIRSTNAME?: Carried;
  MIDDLENAME?: Carried;
  LASTNAME?: Carried;
  EMAIL?: Carried;
  MOBILE?: Carried;
  /** the account type */
  USERLEVEL?: Carried;
  /** the verification status */
  USER_KYC?: Carried;
  KYC_LEVEL?: Carried;
  USER_ACCESS_LEVEL?: Record<string, unknown> | null;
  regcode?: Carried;
  session?: Carried;
  mobile?: Carried;
}

/** Whatever its fields hold can be read. */
export const sessionRecord = custom<SessionRecord>(
  (record) => typeof record === 'object' && record !== null && !Array.isArray(record),
);

let logouts = 0;

/** Tells a request whether its member has left meanwhile; member codes can't, since one may come back. */
export const logoutCount = () => logouts;

let member = '';

/** The signed-in member's code: who has only typed a password is nobody yet. */
export const currentMember = () => member;

/** The member's wallets, as asked for since the last of what can't be undone has ended: else nobody knows them. */
let wallets: RootState['home']['fund']['data'] = [];
let areAsked = false;

/** What a wallet holds, by its place in the list or by its name. */
export function balanceIn(wallet: number | string) {
  const found = wallets.find(({ name }, place) => wallet === (typeof wallet === 'number' ? place : name));
  if (!found || !Number.isFinite(centavos(found.balance))) return undefined;
  return `${currencyOf(found.name)} ${moneyText(found.balance)}`;
}

const forgetters: (() => void)[] = [];

/** For what is kept outside the store: it ends with the session, too. */
export const onLogout = (forget: () => void) => {
  forgetters.push(forget);
};

/** Keeps the headers of REST requests in step with the current session. */
export const sessionMiddleware: Middleware<
  object,
  {
    login: { session: SessionRecord; isLoggedIn: boolean };
    home?: Pick<RootState['home'], 'fund'>;
  }
> =
  ({ getState }) =>
  (next) =>
  (action) => {
    const { isLoggedIn, session: before } = getState().login;
    const fundBefore = getState().home?.fund;
    if (isLogout(action)) logouts += 1;
    const result = next(action);
    const { login, home } = getState();
    const { session } = login;
    member = login.isLoggedIn ? shown(session.REGCODE) : '';
    if (isAction(action) && action.type === DEED_ENDED) {
      wallets = [];
      areAsked = false;
    } else if (home && home.fund !== fundBefore) {
      areAsked ||= home.fund.isLoad;
      if (areAsked && home.fund.data !== fundBefore?.data) wallets = home.fund.data;
    }
    if (session !== before) {
      const newSigner = {
        regcode: shown(session.REGCODE),
        session: shown(session.SYSTEM_KEY_TOKEN?.token),
        mobile: shown(session.MOBILE),
      };
      setSigner(newSigner);
      CurrentApi.setToken(newSigner.session, newSigner.regcode);
    }
    // A sign-in that was begun and left ends nothing of what a visitor is at.
    if (isLogout(action) && (isLoggedIn || action.type === FORGET)) forgetters.forEach((forget) => forget());
    return result;
  };

const isLogout = (action: unknown): action is UnknownAction =>
  isAction(action) && (action.type === LOGOUT || action.type === FORGET);
