import type { UnknownAction } from '@reduxjs/toolkit';

import { carried } from '../../../api/answers';
import { path } from '../../../api/path';
import type { RequestError } from '../../../api/RequestError';
import { RestApi } from '../../../api/RestApi';
import { action, namedAction } from '../../../api/transports';
import { AppConfig, PackageInfo } from '../../../AppConfig';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import * as types from '../types';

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

export const otherSignIns = {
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
