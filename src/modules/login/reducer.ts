import { combineReducers } from '@reduxjs/toolkit';

import type { RequestError } from '../../api/RequestError';
import { on, slot, slotsOf, type DataAction, type FailureAction } from '../../store/reducers';
import type { SessionRecord } from '../../store/session';
import { VERIFY_CHANGE_EMAIL, VERIFY_CHANGE_MOBILE } from '../accountsetting/types';
import { requests } from './requests';
import * as types from './types';

const never = () => false;
const always = () => true;
const emptied = () => ({});

/** What the sign-in and the sign-up steps leave behind; the in-app registration keeps the same keys. */
export const accountReducers = {
  session: on<SessionRecord>(
    {},
    {
      [types.LOGIN_SUCCESS]: (_, { data = {} }: DataAction<SessionRecord>) => data,
      [types.LOGIN_COMPLETE]: (session, { data }: DataAction<SessionRecord>) => ({ ...session, ...data }),
      [types.FETCH_FUND_SUCCESS]: (session, { type: _, ...details }) => ({ ...session, ...details }),
      [types.GET_USER_DETAILS_SUCCESS]: verified,
      [types.UPDATE_PROFILE_SUCCESS]: verified,
      [VERIFY_CHANGE_MOBILE.success]: (
        session,
        { data }: DataAction<{ code?: number; newMobile: string }>,
      ) => (data?.code === 200 ? { ...session, MOBILE: data.newMobile, mobile: data.newMobile } : session),
      [VERIFY_CHANGE_EMAIL.success]: (session, { data }: DataAction<{ code?: number; newEmail: string }>) =>
        data?.code === 200 ? { ...session, EMAIL: data.newEmail } : session,
      [types.LOGOUT]: emptied,
    },
  ),
  loginFailed: on<RequestError>(
    {},
    {
      [types.LOGIN_FAILED]: (_, { error }: FailureAction) => error,
      [types.LOGIN_INPROGRESS]: emptied,
      [types.LOGIN_SUCCESS]: emptied,
      [types.RESET_ERROR]: emptied,
      [types.LOGOUT]: emptied,
    },
  ),
  isLoggingIn: on(false, {
    [types.LOGIN_INPROGRESS]: always,
    [types.VERIFICATION_PAGE]: never,
    [types.LOGIN_SUCCESS]: never,
    [types.LOGIN_FAILED]: never,
    [types.LOGOUT]: never,
  }),
  isLoggedIn: on(false, {
    [types.LOGIN_COMPLETE]: always,
    [types.LOGIN_INPROGRESS]: never,
    [types.LOGIN_FAILED]: (isLoggedIn, { late }: FailureAction) => (late ? isLoggedIn : false),
    [types.LOGOUT]: never,
  }),
  fbDetails: on<object>({}, { [types.SAVE_FB_DETAILS]: payload }),
  FBRegistration: on<object>({}, { [types.FB_REGISTRATION_PAGE]: payload }),
  verification: on<object | string>(
    {},
    {
      [types.VERIFICATION_PAGE]: (_, { data = {} }: DataAction<object | string>) => data,
      [types.LOGIN_INPROGRESS]: emptied,
      [types.LOGOUT]: emptied,
    },
  ),
  emailNotVerified: on(false, {
    [types.EMAIL_IS_NOT_VERIFIED]: always,
    [types.VERIFYING_EMAIL_SUCCESS]: never,
    [types.LOGIN_COMPLETE]: never,
    [types.LOGIN_INPROGRESS]: never,
    [types.RESET_ERROR]: never,
  }),
  mobileNotVerified: on(false, {
    [types.MOBILE_IS_NOT_VERIFIED]: always,
    [types.VERIFYING_MOBILE_SUCCESS]: never,
    [types.LOGIN_COMPLETE]: never,
    [types.LOGIN_INPROGRESS]: never,
    [types.RESET_ERROR]: never,
  }),
  ...slotsOf({
    resend: requests.resend,
    forgot: requests.forgot,
    mobileSendOTP: requests.mobileSendOTP,
    newRegMobileReSendOTP: requests.newRegMobileReSendOTP,
    mobileValidateOTP: requests.mobileValidateOTP,
    newRegUsernameValidation: requests.newRegUsernameValidation,
    DealerRegistrationSubmit: requests.DealerRegistrationSubmit,
    RetailerRegistrationSubmit: requests.RetailerRegistrationSubmit,
    VerifyRegCode: requests.VerifyRegCode,
    VerifyNetwork: requests.VerifyNetwork,
  }),
};

export const login = combineReducers({
  ...accountReducers,
  lastMember: on('', {
    [types.LOGIN_COMPLETE]: (member, { data }: DataAction<SessionRecord>) =>
      data?.regcode ?? data?.REGCODE ?? member,
  }),
  login: slot<{ code?: number }>(
    { start: '', success: types.LOGIN_SUCCESS_RESPONSE, failed: '' },
    { resets: [types.LOGIN_INPROGRESS, types.LOGIN_FAILED] },
  ),
  ...slotsOf({
    LoginValidation: requests.LoginValidation,
    SendOTP: requests.SendOTP,
    ResendOTP: requests.ResendOTP,
    ValidateOTP: requests.ValidateOTP,
  }),
});

function verified(session: SessionRecord, { data }: DataAction<{ status?: string; kycLevel?: string }>) {
  return { ...session, USER_KYC: data?.status, KYC_LEVEL: data?.kycLevel };
}

function payload(_: object, { data = {} }: DataAction<object>) {
  return data;
}
