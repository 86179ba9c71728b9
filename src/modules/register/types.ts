const type = (name: string) => `register/types/${name}`;

export const REGISTER_INPROGRESS = type('REGISTER_INPROGRESS');
export const REGISTER_SUCCESS = type('REGISTER_SUCCESS');
export const REGISTER_FAILED = type('REGISTER_FAILED');
export const VERIFY_INPROGRESS = type('VERIFY_INPROGRESS');
export const VERIFY_SUCCESS = type('VERIFY_SUCCESS');
export const VERIFY_FAILED = type('VERIFY_FAILED');
export const REGISTER_INPUT = type('REGISTER_INPUT');
export const RESET_REGISTER = type('RESET_REGISTER');

export const VERIFY = { start: VERIFY_INPROGRESS, success: VERIFY_SUCCESS, failed: VERIFY_FAILED };
export const REGISTER = { start: REGISTER_INPROGRESS, success: REGISTER_SUCCESS, failed: REGISTER_FAILED };
/** Unlike its mobile twin, the e-mail's start has no "IS_". */
export const REQUEST_EMAIL = {
  start: type('REQUEST_EMAIL_OTP'),
  success: type('REQUEST_EMAIL_SUCCESS'),
  failed: type('REQUEST_EMAIL_FAILED'),
};
export const VERIFYING_EMAIL = {
  start: type('IS_VERIFYING_EMAIL'),
  success: type('VERIFYING_EMAIL_SUCCESS'),
  failed: type('VERIFYING_EMAIL_FAILED'),
};
export const REQUEST_MOBILE = {
  start: type('IS_REQUEST_MOBILE_OTP'),
  success: type('REQUEST_MOBILE_SUCCESS'),
  failed: type('REQUEST_MOBILE_FAILED'),
};
export const VERIFYING_MOBILE = {
  start: type('IS_VERIFYING_MOBILE'),
  success: type('VERIFYING_MOBILE_SUCCESS'),
  failed: type('VERIFYING_MOBILE_FAILED'),
};
