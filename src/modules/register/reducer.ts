import { combineReducers } from '@reduxjs/toolkit';

import { always, emptied, never, on, replaced, slotParts, type RequestTypes } from '../../store/reducers';
import type { SessionRecord } from '../../store/session';
import { LOGIN_SUCCESS, RESET_ERROR, RESET_VERIFICATION_ERROR_MSG } from '../login/types';
import * as types from './types';

const registering = slotParts<SessionRecord>(types.REGISTER, {
  startsFresh: true,
  resets: [types.RESET_REGISTER],
});

const resets = [types.RESET_REGISTER, LOGIN_SUCCESS];
const sent = { startsFresh: true, resets };
const sendingEmail = slotParts<{ id?: string }>(types.REQUEST_EMAIL, sent);
const sendingMobile = slotParts<{ id?: string }>(types.REQUEST_MOBILE, sent);
const typed = { ...sent, errorResets: [RESET_ERROR, RESET_VERIFICATION_ERROR_MSG] };
const checkingEmail = slotParts(types.VERIFYING_EMAIL, typed);
const checkingMobile = slotParts(types.VERIFYING_MOBILE, typed);

/** Screens read who was registered, and whether the e-mail is verified. Nobody follows the other steps here yet. */
export const register = combineReducers({
  register: on<SessionRecord>(
    {},
    {
      [types.REGISTER.success]: replaced,
      [LOGIN_SUCCESS]: replaced,
      [types.RESET_REGISTER]: emptied,
    },
  ),
  isRegInProg: registering.isLoad,
  isRegSuccess: registering.data,
  RegError: registering.error,
  regInput: on<object>({}, { [types.REGISTER_INPUT]: replaced, [types.RESET_REGISTER]: emptied }),
  verify: on<object>({}, { [types.VERIFY.success]: replaced }),
  isVerifyInProg: slotParts(types.VERIFY, { resets: [LOGIN_SUCCESS] }).isLoad,
  isVerifySuccess: passed(types.VERIFY, [LOGIN_SUCCESS]),
  requestingEmailOTP: sendingEmail.isLoad,
  requestEmailOTPSuccess: sendingEmail.data,
  verifyingEmail: checkingEmail.isLoad,
  verifyEmailSuccess: passed(types.VERIFYING_EMAIL, resets),
  verifyEmailFailed: checkingEmail.error,
  requestingMobileOTP: sendingMobile.isLoad,
  requestMobileOTPSuccess: sendingMobile.data,
  verifyingMobile: checkingMobile.isLoad,
  verifyMobileSuccess: passed(types.VERIFYING_MOBILE, resets),
  verifyMobileFailed: checkingMobile.error,
});

/** Whether the last request of a kind was a success. */
function passed({ start, success, failed }: RequestTypes, resets: string[]) {
  const ends = [start, failed, ...resets].map((type) => [type, never]);
  return on(false, { [success]: always, ...Object.fromEntries(ends) });
}
