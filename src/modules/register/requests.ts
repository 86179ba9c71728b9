import { id, maybe, whole, type Id } from '../../api/answers';
import { codeId, passed, type TypedCode } from '../../api/oneTimeCodes';
import type { RequestError } from '../../api/RequestError';
import type { RestReply } from '../../api/RestRequest';
import { post } from '../../api/transports';
import { retailerRegistration } from '../../flows/registration/freeAccount';
import { accountCreated, accountUnclear, tellOfAccount } from '../../flows/registration/requests';
import type { RequestTypes } from '../../store/reducers';
import { request } from '../../store/request';
import type { SessionRecord } from '../../store/session';
import { makeUseActions } from '../../store/useActions';
import { signedIn } from '../login/requests/signIn';
import { RESET_VERIFICATION_ERROR_MSG } from '../login/types';
import * as types from './types';

/**
 * Who has just registered, and is signed in with this record once address and number are proved. Without one, the
 * account is there all the same.
 */
const newMember = whole({ ...signedIn.entries, EMAIL: id, MOBILE: id });

export const requests = {
  requestMobileOTP: request({
    types: types.REQUEST_MOBILE,
    fields: (mobileNumber: string, regcode: string) => ({ mobileNumber: `0${mobileNumber}`, regcode }),
    via: post('/v2-otp/sendOTP', { data: maybe(codeId) }),
    keep: (reply) => reply.data ?? {},
  }),

  validateMobile: request({
    types: types.VERIFYING_MOBILE,
    fields: (record: Omit<TypedCode, 'id'> & { id?: Id; regcode: string }) => ({
      mobileNumber: `0${record.mobileNumber}`,
      id: record.id,
      inputCode: record.inputCode,
      regcode: record.regcode,
    }),
    via: post('/v2-otp/validateOTP', passed),
    onSuccess: underSession(types.VERIFYING_MOBILE),
  }),

  requestEmailOTP: request({
    types: types.REQUEST_EMAIL,
    fields: (email: string, regcode: string) => ({ email, regcode }),
    via: post('/v2-email-otp/sendEmailOTP', { data: maybe(codeId) }),
    keep: (reply) => reply.data ?? {},
  }),

  validateEmail: request({
    types: types.VERIFYING_EMAIL,
    fields: (record: { email: string; inputCode: string; id?: Id; regcode: string }) => ({
      email: record.email,
      inputCode: record.inputCode,
      id: record.id,
      regcode: record.regcode,
    }),
    via: post('/v2-email-otp/validateEmailOTP', passed),
    onSuccess: underSession(types.VERIFYING_EMAIL),
  }),

  register: request({
    types: types.REGISTER,
    fields: retailerRegistration,
    via: post('/user/register', { data: maybe(newMember) }),
    keep: (reply, { username }) => ({ username, member: reply.data }),
    onSuccess: ({ member = {} }) => [{ type: types.REGISTER.success, data: member }],
    done: ({ username }) => tellOfAccount(username),
    deed: ({ username }) => ({ service: 'New account', whom: username }),
    next: accountCreated,
    unclear: accountUnclear,
  }),
};

export const useActions = makeUseActions({
  ...requests,
  regInProgress: () => ({ type: types.REGISTER.start }),
  regSuccess: (data: SessionRecord) => ({ type: types.REGISTER.success, data }),
  regFailed: (error: RequestError) => ({ type: types.REGISTER.failed, error }),
  setRegInput: (data: object) => ({ type: types.REGISTER_INPUT, data }),
  resetRegister: () => ({ type: types.RESET_REGISTER }),
  resetErrorMsgs: () => ({ type: RESET_VERIFICATION_ERROR_MSG }),
});

function underSession({ success }: RequestTypes) {
  return (session: RestReply) => [{ type: success, session }];
}
