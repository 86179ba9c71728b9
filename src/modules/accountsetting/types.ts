import { ownSlots } from '../../store/reducers';
import { steps } from '../../store/request';

const type = (name: string) => `accountsetting/types/${name}`;

export const CHANGE_EMAIL = steps(type('CHANGE_EMAIL'));
export const VERIFY_CHANGE_EMAIL = steps(type('VERIFY_CHANGE_EMAIL'));
export const CHANGE_TRANSPASS = steps(type('CHANGE_TRANSPASS'));
export const FORGOT_TRANSACTION_PASS = steps(type('FORGOT_TRANSACTION_PASS'));
export const LOGIN_PASS = steps(type('LOGIN_PASS'));
export const CHANGE_MOBILE = steps(type('CHANGE_MOBILE'));
export const RESEND_CHANGE_MOBILE = steps(type('RESEND_CHANGE_MOBILE'));
export const VERIFY_CHANGE_MOBILE = steps(type('VERIFY_CHANGE_MOBILE'));

export const RESET_ERROR = type('RESET_ERROR');
export const CLEAR_CHANGE_MOBILE = type('CLEAR_CHANGE_MOBILE');

export const ownSlot = ownSlots(RESET_ERROR);
