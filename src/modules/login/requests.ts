import type { RequestError } from '../../api/RequestError';
import { LOGOUT } from '../../store/reducers';
import type { SessionRecord } from '../../store/session';
import { makeUseActions } from '../../store/useActions';
import { otherSignIns } from './requests/otherSignIns';
import { signIn } from './requests/signIn';
import { signUp } from './requests/signUp';
import * as types from './types';

export const requests = { ...signIn, ...signUp, ...otherSignIns };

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
