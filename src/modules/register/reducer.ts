import { combineReducers } from '@reduxjs/toolkit';

import { always, emptied, never, on, replaced, slotParts, type RequestTypes } from '../../store/reducers';
import type { SessionRecord } from '../../store/session';
import { LOGIN_SUCCESS, RESET_ERROR, RESET_VERIFICATION_ERROR_MSG } from '../login/types';
import * as types from './types';

const registering = slotParts<SessionRecord>(types.REGISTER, {
  startsFresh: true,
  resets: [types.RESET_REGISTER],
});
const sendingEmail = sending(types.REQUEST_EMAIL);
const checkingEmail = checking(types.VERIFYING_EMAIL);
const sendingMobile = sending(types.REQUEST_MOBILE);
const checkingMobile = checking(types.VERIFYING_MOBILE);

/** Screens read who was registered, and whether the e-mail is verified. Nobody follows the other steps here yet. */
export const register = combineReducers({
  register: on<SessionRecord>(
    {},
    {
      [types.REGISTER_SUCCESS]: replaced,
      [LOGIN_SUCCESS]: replaced,
      [types.RESET_REGISTER]: emptied,
    },
  ),
  isRegInProg: registering.isLoad,
  isRegSuccess: registering.data,
  RegError: registering.error,
  regInput: on<object>({}, { [types.REGISTER_INPUT]: replaced, [types.RESET_REGISTER]: emptied }),
  verify: on<object>({}, { [types.VERIFY_SUCCESS]: replaced }),
  isVerifyInProg: slotParts(types.VERIFY, { resets: [LOGIN_SUCCESS] }).isLoad,
  isVerifySuccess: passed(types.VERIFY, [LOGIN_SUCCESS]),
  requestingEmailOTP: sendingEmail.isSending,
  requestEmailOTPSuccess: sendingEmail.sent,
  verifyingEmail: checkingEmail.isChecking,
  verifyEmailSuccess: checkingEmail.hasPassed,
  verifyEmailFailed: checkingEmail.refusal,
  requestingMobileOTP: sendingMobile.isSending,
  requestMobileOTPSuccess: sendingMobile.sent,
  verifyingMobile: checkingMobile.isChecking,
  verifyMobileSuccess: checkingMobile.hasPassed,
  verifyMobileFailed: checkingMobile.refusal,
});

/** The keys that follow one kind of code being sent. */
function sending(step: RequestTypes) {
  const { isLoad, data } = slotParts<{ id?: string }>(step, {
    startsFresh: true,
    resets: [types.RESET_REGISTER, LOGIN_SUCCESS],
  });
  return { isSending: isLoad, sent: data };
}

/** The keys that follow one kind of typed code being checked. */
function checking(step: RequestTypes) {
  const resets = [types.RESET_REGISTER, LOGIN_SUCCESS];
  const { isLoad, error } = slotParts(step, {
    startsFresh: true,
    resets,
    errorResets: [RESET_ERROR, RESET_VERIFICATION_ERROR_MSG],
  });
  return { isChecking: isLoad, hasPassed: passed(step, resets), refusal: error };
}

/** Whether the last request of a kind was a success. */
function passed({ start, success, failed }: RequestTypes, resets: string[]) {
  const ends = [start, failed, ...resets].map((type) => [type, never]);
  return on(false, { [success]: always, ...Object.fromEntries(ends) });
}
