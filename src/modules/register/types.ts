import { steps } from '../../store/request';

const type = (name: string) => `register/types/${name}`;

export const REGISTER_INPUT = type('REGISTER_INPUT');
export const RESET_REGISTER = type('RESET_REGISTER');

export const VERIFY = steps(type('VERIFY'), '_INPROGRESS');
export const REGISTER = steps(type('REGISTER'), '_INPROGRESS');
/** Unlike its mobile twin, the e-mail's start has no "IS_". */
export const REQUEST_EMAIL = begunBy('REQUEST_EMAIL_OTP', 'REQUEST_EMAIL');
export const VERIFYING_EMAIL = begunBy('IS_VERIFYING_EMAIL', 'VERIFYING_EMAIL');
export const REQUEST_MOBILE = begunBy('IS_REQUEST_MOBILE_OTP', 'REQUEST_MOBILE');
export const VERIFYING_MOBILE = begunBy('IS_VERIFYING_MOBILE', 'VERIFYING_MOBILE');

/** The steps of an operation whose start has a name of its own. */
function begunBy(start: string, operation: string) {
  return { ...steps(type(operation)), start: type(start) };
}
