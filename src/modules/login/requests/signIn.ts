import { id, maybe, read, record, text, whole, words } from '../../../api/answers';
import { action, meaning, post } from '../../../api/transports';
import { AppConfig } from '../../../AppConfig';
import { codeRequests, deviceAnswer } from '../../../flows/payment/codeRequests';
import { holdAlert } from '../../../platform/alert';
import { deviceId, ipAddress } from '../../../platform/device';
import { request } from '../../../store/request';
import * as types from '../types';

export const device = () => ({ platform: AppConfig.platform, device_id: deviceId() });

/** What a session can't be without. */
export const signedIn = whole({ REGCODE: id, SYSTEM_KEY_TOKEN: whole({ token: id }) });

export const signIn = {
  login: request({
    types: types.LOGIN,
    fields: (username: string, password: string) => ({ username, password, ...device() }),
    via: meaning(
      post('/user/login', { data: signedIn }),
      ({ code }) => code === 411 && { kind: 'notActivated' },
    ),
    keep: (reply) => reply.data,
    onSuccess: (session, reply) => [
      { type: types.LOGIN_SUCCESS, data: session },
      { type: types.LOGIN_SUCCESS_RESPONSE, data: { code: reply.code } },
    ],
    onFailure: (error) => [
      error.kind === 'notActivated'
        ? { type: types.VERIFICATION_PAGE, data: read(words, error.data) || error.message }
        : { type: types.LOGIN_FAILED, error },
    ],
  }),

  resend: request({
    ...types.ownSlot(types.RESEND_ACTIVATION, 'resendActivation'),
    startsFresh: true,
    fields: (record: { username: string; password: string }) => ({ ...record, ...device() }),
    via: post('/user/resend/deviceActivation', { data: maybe(record({ M: maybe(text) })) }),
    keep: (reply) => reply.data ?? {},
  }),

  forgot: request({
    ...types.ownSlot(types.FORGOT, 'forgot'),
    startsFresh: true,
    fields: (record: { regcode: string; username: string; email_address: string }) => record,
    via: action('qrx_login/forgot_login_password', {}),
    deed: ({ regcode }) => ({ service: 'Forgot Password', whom: regcode }),
    done: () => holdAlert('Information', 'We have sent you an email regarding your password reset.'),
    unclear: {
      message:
        'We could not confirm whether a new password was sent. Please check your email before you try again.',
    },
  }),

  LoginValidation: request({
    ...types.ownSlot(types.LOGIN_VALIDATON, 'LoginValidationResponse'),
    fields: async (record: { regcode: string }) => ({ ...record, ip: await ipAddress() }),
    via: deviceAnswer('/user-2fa/validate_login_otp'),
  }),

  ...codeRequests({
    type: types.type,
    path: '/user-2fa/login_',
    withIp: true,
    resets: { send: types.RESET_SEND, resend: types.RESET_RESEND, validate: types.RESET_VALIDATE },
  }),
};
