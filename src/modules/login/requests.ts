import type { UnknownAction } from '@reduxjs/toolkit';

import { carried, id, maybe, read, record, text, whole, words, type Id } from '../../api/answers';
import { codeSent, type TypedCode } from '../../api/oneTimeCodes';
import { path } from '../../api/path';
import type { RequestError } from '../../api/RequestError';
import { RestApi } from '../../api/RestApi';
import { action, namedAction, post } from '../../api/transports';
import { AppConfig, PackageInfo } from '../../AppConfig';
import { codeRequests } from '../../flows/payment/codeRequests';
import { retailerRegistration } from '../../flows/registration/freeAccount';
import {
  accountUnclear,
  registrationRequests,
  tellOfAccount,
  toSignIn,
} from '../../flows/registration/requests';
import { showAlert } from '../../platform/alert';
import { deviceId, ipAddress } from '../../platform/device';
import { plain } from '../../store/deeds';
import { LOGOUT } from '../../store/reducers';
import { request } from '../../store/request';
import type { SessionRecord } from '../../store/session';
import { makeUseActions } from '../../store/useActions';
import * as types from './types';

const device = () => ({ platform: AppConfig.platform, device_id: deviceId() });

/** What a session can't be without. */
export const signedIn = whole({ REGCODE: id, SYSTEM_KEY_TOKEN: whole({ token: id }) });

const legacySignIn = action('qrx_login', {
  FIRSTNAME: carried,
  MIDDLENAME: carried,
  LASTNAME: carried,
  R: carried,
  EA: carried,
  MB: carried,
  L: carried,
  USER_KYC: carried,
  SKT: carried,
  ISEMAILVERIFIED: carried,
  ISMOBILVERIFIED: carried,
});

export const requests = {
  login: request({
    types: types.LOGIN,
    fields: (username: string, password: string) => ({ username, password, ...device() }),
    via: post('/user/login', { data: signedIn }),
    keep: (reply) => reply.data,
    onSuccess: (session, reply) => [
      { type: types.LOGIN_SUCCESS, data: session },
      { type: types.LOGIN_SUCCESS_RESPONSE, data: { code: reply.code } },
    ],
    onFailure: (error) => [
      error.code === 411
        ? { type: types.VERIFICATION_PAGE, data: read(words, error.data) || error.message }
        : { type: types.LOGIN_FAILED, error },
    ],
  }),

  resend: request({
    types: types.RESEND_ACTIVATION,
    slot: 'resendActivation',
    startsFresh: true,
    resets: [types.RESET_ERROR],
    fields: (record: { username: string; password: string }) => ({ ...record, ...device() }),
    via: post('/user/resend/deviceActivation', { data: maybe(record({ M: maybe(text) })) }),
    keep: (reply) => reply.data ?? {},
  }),

  forgot: request({
    types: types.FORGOT,
    slot: 'forgot',
    startsFresh: true,
    resets: [types.RESET_ERROR],
    fields: (record: { regcode: string; username: string; email_address: string }) => record,
    via: action('qrx_login/forgot_login_password', {}),
    deed: ({ regcode }) => plain(regcode),
    done: () => showAlert('Information', 'We have sent you an email regarding your password reset.'),
    unclear: {
      message:
        'We could not confirm whether a new password was sent. Please check your email before you try again.',
    },
  }),

  LoginValidation: request({
    types: types.LOGIN_VALIDATON,
    slot: 'LoginValidationResponse',
    resets: [types.RESET_ERROR],
    fields: async (record: { regcode: string }) => ({ ...record, ip: await ipAddress() }),
    via: post('/user-2fa/validate_login_otp', {}),
  }),

  ...codeRequests({
    type: types.type,
    path: '/user-2fa/login_',
    withIp: true,
    resets: { send: types.RESET_SEND, resend: types.RESET_RESEND, validate: types.RESET_VALIDATE },
  }),

  mobileSendOTP: request({
    types: types.NEW_REG_MOBILE_SENDOTP,
    slot: 'newRegMobileSendOTPResponse',
    resets: [types.RESET_SEND_OTP_ERROR],
    fields: (record: { mobileNumber: string }) => record,
    via: post('/signup/sendOTP', codeSent),
  }),

  newRegMobileReSendOTP: request({
    types: types.NEW_REG_MOBILE_RESEND_OTP,
    slot: 'newRegMobileReSendOTPResponse',
    resets: [types.RESET_ERROR],
    fields: ({ id, mobileNumber }: { id: Id; mobileNumber: string }) => ({
      id,
      dev_id: deviceId(),
      mobileNumber,
      ...device(),
    }),
    via: post('/signup/resendOTP', {}),
  }),

  mobileValidateOTP: request({
    types: types.NEW_REG_MOBILE_VALIDATE_OTP,
    slot: 'newRegMobileValidateOTPResponse',
    resets: [types.RESET_ERROR],
    fields: ({ id, mobileNumber, inputCode }: TypedCode) => ({ id, mobileNumber, inputCode }),
    via: post('/signup/validateOTP', {}),
  }),

  ...registrationRequests({ look: toSignIn }),

  RetailerRegistrationSubmit: request({
    types: types.NEW_REG_RETAILER_SUBMIT,
    slot: 'RetailerRegistrationSubmitResponse',
    resets: [types.RESET_ERROR],
    fields: retailerRegistration,
    via: post('/user/register', {}),
    done: (_, [{ username }]) => tellOfAccount(username),
    deed: ({ username }) => plain(username),
    unclear: { ...accountUnclear, look: toSignIn },
  }),

  /** The older sign-in by server action. */
  loginv1: request({
    types: types.LOGIN,
    fields: (username: string, password: string) => ({
      username,
      password,
      platform: AppConfig.legacyPlatform,
      appid: AppConfig.appid,
      appver: '6.41.0',
      flag: 2,
    }),
    via: legacySignIn,
    keep: ({ data }) => ({
      FIRSTNAME: data.FIRSTNAME,
      MIDDLENAME: data.MIDDLENAME,
      LASTNAME: data.LASTNAME,
      REGCODE: data.R,
      EMAIL: data.EA,
      MOBILE: data.MB,
      USERLEVEL: data.L,
      USER_KYC: data.USER_KYC,
      KYC_LEVEL: 'BASIC',
      SYSTEM_KEY_TOKEN: { token: data.SKT },
    }),
    onSuccess: (session, reply) => [{ type: types.LOGIN_SUCCESS, data: session }, ...NavigateScreen(reply)],
  }),

  loginFB: request({
    types: types.LOGIN,
    fields: async (profileId: string, accessToken: string) => {
      const profile = await facebookProfile(profileId, accessToken);
      return {
        actionId: 'qrx_login/social_media_login',
        dev_id: deviceId(),
        uni_id: profile.id,
        requestType: 1,
        appid: AppConfig.appid,
        appver: AppConfig.appver,
        name: profile.name,
        lastname: profile.last_name,
        firstname: profile.first_name,
        middlename: profile.middle_name ?? '',
      };
    },
    via: namedAction({}),
    keep: (reply, sent) => ({ reply, profile: { id: sent.uni_id, name: sent.name } }),
    onSuccess: ({ reply, profile }) => [
      { type: types.SAVE_FB_DETAILS, data: profile },
      { type: types.LOGIN_SUCCESS, data: reply, U: 'Login' },
    ],
    onFailure: failedWithMessage,
  }),

  FBRegistration: request({
    types: types.LOGIN,
    fields: (record: object, _screen: string) => ({
      ...record,
      actionId: 'qrx_login/social_registration',
      dev_id: deviceId(),
      requestType: 1,
      appid: AppConfig.appid,
      appver: PackageInfo.version,
    }),
    via: namedAction({}),
    keep: (reply, _sent, _record, screen) => ({ reply, screen }),
    onSuccess: ({ reply, screen }) => [{ type: types.LOGIN_SUCCESS, data: reply, U: screen }],
    onFailure: failedWithMessage,
  }),
};

/** The in-app registration has the same under a binder of its own. */
export const creators = {
  ...requests,
  resetError: () => ({ type: types.RESET_ERROR }),
  resetSendOTP: () => ({ type: types.RESET_SEND_OTP_ERROR }),
  resetSend: () => ({ type: types.RESET_SEND }),
  resetResend: () => ({ type: types.RESET_RESEND }),
  resetValidate: () => ({ type: types.RESET_VALIDATE }),
  logout: () => ({ type: LOGOUT }),
  resetErrorMsgs: () => ({ type: types.RESET_VERIFICATION_ERROR_MSG }),
  loginSuccess: (data: SessionRecord, U?: string) => ({ type: types.LOGIN_SUCCESS, data, U }),
  loginFailed: (error: RequestError) => ({ type: types.LOGIN_FAILED, error }),
  loginInProgress: () => ({ type: types.LOGIN_INPROGRESS }),
  setVerifiedLogin: (member?: SessionRecord) => ({ type: types.LOGIN_COMPLETE, data: member }),
  dismissDeviceActivation: () => ({ type: types.VERIFICATION_PAGE, data: {} }),
};

export const useActions = makeUseActions(creators);

/** Where the older sign-in leads, by what the server says of the account. */
function NavigateScreen({ code, data }: Awaited<ReturnType<typeof legacySignIn>>): UnknownAction[] {
  const complete = { type: types.LOGIN_COMPLETE };
  switch (code) {
    case 200:
      if (!data.ISEMAILVERIFIED) return [{ type: types.EMAIL_IS_NOT_VERIFIED }];
      return [data.ISMOBILVERIFIED ? complete : { type: types.MOBILE_IS_NOT_VERIFIED }];
    case 2:
      return [{ type: types.VERSION_UPDATE }, complete];
    case 98:
      return [{ type: types.FB_REGISTRATION_PAGE }];
    case 99:
      return [{ type: types.VERIFICATION_PAGE, data: data.M }];
    default:
      return [];
  }
}

interface FacebookProfile {
  id: string;
  name: string;
  first_name: string;
  last_name: string;
  middle_name?: string;
}

function facebookProfile(profileId: string, accessToken: string) {
  const query = 'fields=id,name,first_name,middle_name,last_name,email&access_token=';
  return RestApi.get<FacebookProfile>(
    path`https://graph.facebook.com/v3.2/${profileId}?` + query + encodeURIComponent(accessToken),
  );
}

function failedWithMessage(error: RequestError): UnknownAction[] {
  return [{ type: types.LOGIN_FAILED, error: error.message ?? error }];
}
