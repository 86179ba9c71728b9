import { NEW_REG_DEALER_SUBMIT, RESET_ERROR } from '../../flows/registration/types';
import { ownSlots } from '../../store/reducers';
import { steps } from '../../store/request';

export { RESET_ERROR };

export const type = (name: string) => `login/types/${name}`;

export const LOGIN_INPROGRESS = type('LOGIN_INPROGRESS');
export const LOGIN_SUCCESS = type('LOGIN_SUCCESS');
export const LOGIN_SUCCESS_RESPONSE = type('LOGIN_SUCCESS_RESPONSE');
export const LOGIN_FAILED = type('LOGIN_FAILED');
export const LOGIN_COMPLETE = type('LOGIN_COMPLETE');
export const VERIFICATION_PAGE = type('VERIFICATION_PAGE');
export const VERSION_UPDATE = type('VERSION_UPDATE');
export const FB_REGISTRATION_PAGE = type('FB_REGISTRATION_PAGE');
export const SAVE_FB_DETAILS = type('SAVE_FB_DETAILS');
export const EMAIL_IS_NOT_VERIFIED = type('EMAIL_IS_NOT_VERIFIED');
export const MOBILE_IS_NOT_VERIFIED = type('MOBILE_IS_NOT_VERIFIED');

export const RESET_SEND_OTP_ERROR = type('RESET_SEND_OTP_ERROR');
export const RESET_SEND = type('RESET_SEND');
export const RESET_RESEND = type('RESET_RESEND');
export const RESET_VALIDATE = type('RESET_VALIDATE');
export const RESET_VERIFICATION_ERROR_MSG = type('RESET_VERIFICATION_ERROR_MSG');

export const LOGIN = { start: LOGIN_INPROGRESS, success: LOGIN_SUCCESS, failed: LOGIN_FAILED };
export const RESEND_ACTIVATION = steps(type('RESEND_ACTIVATION'), '_INPROGRESS');
export const FORGOT = steps(type('FORGOT'), '_INPROGRESS');
export const LOGIN_VALIDATON = steps(type('LOGIN_VALIDATON'));
export const NEW_REG_MOBILE_SENDOTP = steps(type('NEW_REG_MOBILE_SENDOTP'));
export const NEW_REG_MOBILE_RESEND_OTP = steps(type('NEW_REG_MOBILE_RESEND_OTP'));
export const NEW_REG_MOBILE_VALIDATE_OTP = steps(type('NEW_REG_MOBILE_VALIDATE_OTP'));
/** Retailers and dealers share their texts, so either submit moves both slots. */
export const NEW_REG_RETAILER_SUBMIT = NEW_REG_DEALER_SUBMIT;

export const ownSlot = ownSlots(RESET_ERROR);
