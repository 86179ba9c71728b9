import type { Middleware } from '@reduxjs/toolkit';

import { CurrentApi } from '../api/RestApi';
import { LOGOUT } from './reducers';
import { FORGET } from './savedState';

/** The signed-in member, as the server describes it. */
export interface SessionRecord {
  /** the member code, the account's key */
  REGCODE?: string;
  SYSTEM_KEY_TOKEN?: { token?: string };
  FIRSTNAME?: string | null;
  MIDDLENAME?: string | null;
  LASTNAME?: string | null;
  EMAIL?: string;
  MOBILE?: string;
  /** the account type */
  USERLEVEL?: number | string;
  /** the verification status */
  USER_KYC?: string;
  KYC_LEVEL?: string;
  USER_ACCESS_LEVEL?: Record<string, unknown>;
  regcode?: string;
  session?: string;
  mobile?: string;
}

let logouts = 0;
let member = '';

/** Tells a request whether its member has left meanwhile; member codes can't, since one may come back. */
export const logoutCount = () => logouts;

/** The signed-in member's code. */
export const currentMember = () => member;

const forgetters: (() => void)[] = [];

/** For what is kept outside the store: it ends with the session, too. */
export const onLogout = (forget: () => void) => {
  forgetters.push(forget);
};

/** Keeps the headers of REST requests in step with the current session. */
export const sessionMiddleware: Middleware<object, { login: { session: SessionRecord } }> =
  ({ getState }) =>
  (next) =>
  (action) => {
    const before = getState().login.session;
    if (isLogout(action)) logouts += 1;
    const result = next(action);
    if (isLogout(action)) forgetters.forEach((forget) => forget());
    const { session } = getState().login;
    if (session !== before) CurrentApi.setToken(session.SYSTEM_KEY_TOKEN?.token, session.REGCODE);
    member = session.REGCODE ?? '';
    return result;
  };

const isLogout = (action: unknown) =>
  typeof action === 'object' &&
  action !== null &&
  'type' in action &&
  (action.type === LOGOUT || action.type === FORGET);
