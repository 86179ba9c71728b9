import { combineReducers } from '@reduxjs/toolkit';

import type { RequestError } from '../../api/RequestError';
import {
  always,
  emptied,
  LOGOUT,
  never,
  on,
  replaced,
  type FailureAction,
  type RequestTypes,
} from '../../store/reducers';
import type { SessionRecord } from '../../store/session';
import { LOGIN_SUCCESS, RESET_ERROR, RESET_VERIFICATION_ERROR_MSG } from '../login/types';
import * as types from './types';

const sendingEmail = sending(types.REQUEST_EMAIL);
const checkingEmail = checking(types.VERIFYING_EMAIL);
const sendingMobile = sending(types.REQUEST_MOBILE);
const checkingMobile = checking(types.VERIFYING_MOBILE);

export const register = combineReducers({
  register: on<SessionRecord>(
    {},
    {
      [types.REGISTER_SUCCESS]: replaced,
      [LOGIN_SUCCESS]: replaced,
      [types.RESET_REGISTER]: emptied,
      [LOGOUT]: emptied,
    },
  ),
  isRegInProg: inProgress(types.REGISTER, [types.RESET_REGISTER]),
  isRegSuccess: on<SessionRecord>(
    {},
    {
      [types.REGISTER_SUCCESS]: replaced,
      [types.REGISTER_INPROGRESS]: emptied,
      [types.REGISTER_FAILED]: emptied,
      [types.RESET_REGISTER]: emptied,
      [LOGOUT]: emptied,
    },
  ),
  RegError: on<RequestError>(
    {},
    {
      [types.REGISTER_FAILED]: (_, { error }: FailureAction) => error,
      [types.REGISTER_INPROGRESS]: emptied,
      [types.REGISTER_SUCCESS]: emptied,
      [types.RESET_REGISTER]: emptied,
    },
  ),
  regInput: on<object>({}, { [types.REGISTER_INPUT]: replaced, [types.RESET_REGISTER]: emptied }),
  verify: on<object>({}, { [types.VERIFY_SUCCESS]: replaced }),
  isVerifyInProg: on(false, {
    [types.VERIFY_INPROGRESS]: always,
    [types.VERIFY_SUCCESS]: never,
    [types.VERIFY_FAILED]: never,
    [LOGIN_SUCCESS]: never,
  }),
  isVerifySuccess: on(false, {
    [types.VERIFY_SUCCESS]: always,
    [types.VERIFY_INPROGRESS]: never,
    [types.VERIFY_FAILED]: never,
    [LOGIN_SUCCESS]: never,
  }),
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
  return {
    isSending: inProgress(step, [types.RESET_REGISTER, LOGIN_SUCCESS]),
    sent: on<{ id?: string }>(
      {},
      {
        [step.success]: replaced,
        [step.start]: emptied,
        [step.failed]: emptied,
        [types.RESET_REGISTER]: emptied,
        [LOGIN_SUCCESS]: emptied,
      },
    ),
  };
}

/** The keys that follow one kind of typed code being checked. */
function checking(step: RequestTypes) {
  return {
    isChecking: inProgress(step, [types.RESET_REGISTER, LOGIN_SUCCESS]),
    hasPassed: on(false, {
      [step.success]: always,
      [step.start]: never,
      [step.failed]: never,
      [types.RESET_REGISTER]: never,
      [LOGIN_SUCCESS]: never,
    }),
    refusal: on<RequestError>(
      {},
      {
        [step.failed]: (_, { err = {} }: { type: string; err?: RequestError }) => err,
        [step.start]: emptied,
        [step.success]: emptied,
        [RESET_ERROR]: emptied,
        [types.RESET_REGISTER]: emptied,
        [RESET_VERIFICATION_ERROR_MSG]: emptied,
        [LOGIN_SUCCESS]: emptied,
      },
    ),
  };
}

function inProgress(step: RequestTypes, ends: string[]) {
  return on(false, {
    [step.start]: always,
    ...Object.fromEntries([step.success, step.failed, ...ends].map((type) => [type, never])),
  });
}
