import { combineReducers } from '@reduxjs/toolkit';
import { boolean, string } from 'valibot';

import { shown } from '../../api/answers';
import {
  always,
  emptied,
  keeping,
  never,
  on,
  replaced,
  slot,
  slotParts,
  slotsOf,
  type DataAction,
  type FailureAction,
  type RequestTypes,
} from '../../store/reducers';
import { sessionRecord, type SessionRecord } from '../../store/session';
import { FETCH_FUND } from '../../store/wallets';
import { VERIFY_CHANGE_EMAIL, VERIFY_CHANGE_MOBILE } from '../accountsetting/types';
import { GET_USER_DETAILS, UPDATE_PROFILE } from '../kyc/types';
import { VERIFYING_EMAIL, VERIFYING_MOBILE } from '../register/types';
import { signIn } from './requests/signIn';
import { signUp } from './requests/signUp';
import * as types from './types';

// The in-app registration keeps the first two as well.
const { resend, forgot, ...atSignIn } = signIn;

const signingIn = slotParts(types.LOGIN, {
  resets: [types.VERIFICATION_PAGE],
  errorResets: [types.RESET_ERROR],
});

/** How far a member's identity is proved. */
interface Verification {
  status?: string;
  kycLevel?: string;
}

/** What the sign-in and the sign-up steps leave behind; the in-app registration keeps the same keys. */
export const accountReducers = {
  session: on<SessionRecord>(
    {},
    {
      [types.LOGIN_SUCCESS]: replaced,
      [types.LOGIN_COMPLETE]: (session, { data }: DataAction<SessionRecord>) => ({ ...session, ...data }),
      // Home reads the wallets; here they stay as they came, with the rest of the answer.
      [FETCH_FUND.success]: (session, { type: _, ...details }) => ({
        ...session,
        ...details,
        data: details.wallets ?? [],
      }),
      [GET_USER_DETAILS.success]: (session, { data }: DataAction<Verification>) => ({
        ...session,
        USER_KYC: data?.status,
        KYC_LEVEL: data?.kycLevel,
      }),
      // An update of other details says nothing of the verification.
      [UPDATE_PROFILE.success]: (session, { data }: DataAction<Verification>) => ({
        ...session,
        USER_KYC: data?.status ?? session.USER_KYC,
        KYC_LEVEL: data?.kycLevel ?? session.KYC_LEVEL,
      }),
      [VERIFY_CHANGE_MOBILE.success]: (
        session,
        { data }: DataAction<{ code?: number; newMobile: string }>,
      ) => (data?.code === 200 ? { ...session, MOBILE: data.newMobile, mobile: data.newMobile } : session),
      [VERIFY_CHANGE_EMAIL.success]: (session, { data }: DataAction<{ code?: number; newEmail: string }>) =>
        data?.code === 200 ? { ...session, EMAIL: data.newEmail } : session,
    },
  ),
  loginFailed: signingIn.error,
  isLoggingIn: signingIn.isLoad,
  isLoggedIn: on(false, {
    [types.LOGIN_COMPLETE]: always,
    [types.LOGIN_INPROGRESS]: never,
    [types.LOGIN_FAILED]: (isLoggedIn, { late }: FailureAction) => (late ? isLoggedIn : false),
  }),
  // No screen reads these two yet.
  fbDetails: on<object>({}, { [types.SAVE_FB_DETAILS]: replaced }),
  FBRegistration: on<object>({}, { [types.FB_REGISTRATION_PAGE]: replaced }),
  verification: on<object | string>(
    {},
    {
      [types.VERIFICATION_PAGE]: (_, { data }: DataAction<object | string>) => data ?? {},
      [types.LOGIN_INPROGRESS]: emptied,
    },
  ),
  emailNotVerified: unverified(types.EMAIL_IS_NOT_VERIFIED, VERIFYING_EMAIL),
  mobileNotVerified: unverified(types.MOBILE_IS_NOT_VERIFIED, VERIFYING_MOBILE),
  ...slotsOf({ ...signUp, resend, forgot }),
};

export const login = keeping(
  combineReducers({
    ...accountReducers,
    lastMember: on('', {
      [types.LOGIN_COMPLETE]: (member, { data }: DataAction<SessionRecord>) =>
        shown(data?.regcode ?? data?.REGCODE) || member,
    }),
    login: slot<{ code?: number }>(
      { start: '', success: types.LOGIN_SUCCESS_RESPONSE, failed: '' },
      { resets: [types.LOGIN_INPROGRESS, types.LOGIN_FAILED] },
    ),
    ...slotsOf(atSignIn),
  }),
  {
    saved: { isLoggedIn: boolean(), session: sessionRecord, lastMember: string() },
    forMember: ['lastMember'],
  },
);

/** Whether the older sign-in has found an address or a number that isn't proved yet. */
function unverified(found: string, proving: RequestTypes) {
  return on(false, {
    [found]: always,
    [proving.success]: never,
    [types.LOGIN_COMPLETE]: never,
    [types.LOGIN_INPROGRESS]: never,
    [types.RESET_ERROR]: never,
  });
}
