import type { Id } from '../../api/answers';
import { asked } from '../../api/asked';
import { codeId } from '../../api/oneTimeCodes';
import { signature, signedWithPair, signedWithPassword, signer } from '../../api/signature';
import { meaning, namedAction, post } from '../../api/transports';
import { holdAlert } from '../../platform/alert';
import { deviceId } from '../../platform/device';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import * as types from './types';

export interface PasswordChange {
  current: string;
  next: string;
  confirmation: string;
}

interface MobileChange {
  cur_mobile: string;
  new_mobile: string;
  transpass: string;
}

/** What the member reads when a form's change is made. */
export const successes = {
  ChangeEmail: 'Email address successfully changed!',
  ChangeMobile: 'Mobile number successfully changed!',
  ChangeTranspass: 'Transaction password successfully changed!',
  ChangeLoginpass: 'Login password successfully changed!',
};

const newPasswordSent = 'Your new transaction password has been sent to your email address.';

export const requests = {
  changeEmail: request({
    ...types.ownSlot(types.CHANGE_EMAIL, 'changeEmailResponse'),
    fields: (change: { oldEmail: string; newEmail: string; confirmEmail: string; transpass: string }) => ({
      actionId: 'qrx_login/change_email',
      cur_email: change.oldEmail,
      new_email: change.newEmail,
      new_email_confirm: change.confirmEmail,
      dev_id: deviceId(),
      regcode: signer().regcode,
      transpass: change.transpass,
      ...signedWithPassword(change.transpass),
    }),
    via: namedAction({}),
  }),

  verifyChangeEmail: request({
    ...types.ownSlot(types.VERIFY_CHANGE_EMAIL, 'verifyChangeEmailResponse'),
    fields: (check: { code: string; newEmail: string }) => ({
      ...asked('qrx_login/change_email_verify'),
      code: check.code,
      ...signedWithPair(),
    }),
    via: namedAction({}),
    keep: (reply, _, { newEmail }) => ({ ...reply, newEmail }),
    ...forGood(
      'Change Email Address',
      successes.ChangeEmail,
      'your email address was changed. Please check where the next message arrives.',
    ),
  }),

  changeTranspass: request({
    ...types.ownSlot(types.CHANGE_TRANSPASS, 'changeTranspassResponse'),
    fields: (change: PasswordChange) => passwordChange('qrx_login/change_transaction_password2', change),
    // The server doesn't say which of the typed passwords it means.
    via: meaning(
      namedAction({}),
      ({ message }) =>
        message === 'INVALID TRANSACTION PASSWORD' && { message: 'Invalid Current Transaction Password' },
    ),
    ...forGood(
      'Change Transaction Password',
      successes.ChangeTranspass,
      'your transaction password was changed. Please try the new one first.',
    ),
  }),

  forgotTranspass: request({
    ...types.ownSlot(types.FORGOT_TRANSACTION_PASS, 'forgotTranspassResponse'),
    fields: () => ({
      ...asked('qrx_login/forgot_transaction_password'),
      ...signature(signer().regcode),
    }),
    via: namedAction({}),
    ...forGood(
      'Forgot Transaction Password',
      newPasswordSent,
      'a new transaction password was sent. Please check your email first.',
    ),
    // Each one sent replaces the last.
    canRepeat: false,
  }),

  changeLoginpass: request({
    ...types.ownSlot(types.LOGIN_PASS, 'changeLoginpassResponse'),
    fields: (change: PasswordChange) => passwordChange('qrx_login/change_login_password2', change),
    via: namedAction({}),
    ...forGood(
      'Change Login Password',
      successes.ChangeLoginpass,
      'your login password was changed. At your next sign-in, please try the new one first.',
    ),
  }),

  changeMobile: request({
    types: types.CHANGE_MOBILE,
    slot: 'changeMobileResponse',
    startsFresh: true,
    resets: [types.VERIFY_CHANGE_MOBILE.success, types.CLEAR_CHANGE_MOBILE],
    errorResets: [types.RESET_ERROR],
    fields: (change: MobileChange & { confirmMobile: string }) => ({
      regcode: signer().regcode,
      session: signer().session,
      dev_id: deviceId(),
      cur_mobile: change.cur_mobile,
      new_mobile: change.new_mobile,
      confirmMobile: change.confirmMobile,
      transpass: change.transpass,
    }),
    via: post('/v2-changemobile/otp', { data: codeId }),
    keep: (reply) => reply.data,
  }),

  changeMobileResendOTP: request({
    types: types.RESEND_CHANGE_MOBILE,
    slot: 'changeMobileResendOTP',
    startsFresh: true,
    resets: [types.VERIFY_CHANGE_MOBILE.success, types.CLEAR_CHANGE_MOBILE],
    errorResets: [types.RESET_ERROR],
    fields: ({ id }: { id: Id }) => ({ id, regcode: signer().regcode, session: signer().session }),
    // The first code's id still counts.
    via: post('/v2-changemobile/resendotp', {}),
  }),

  verifyChangeMobile: request({
    types: types.VERIFY_CHANGE_MOBILE,
    slot: 'verifyChangeMobileResponse',
    resets: [types.CLEAR_CHANGE_MOBILE],
    errorResets: [types.RESET_ERROR],
    fields: (check: MobileChange & { id: Id; inputCode: string }) => ({
      id: check.id,
      inputCode: check.inputCode,
      regcode: signer().regcode,
      session: signer().session,
      cur_mobile: check.cur_mobile,
      new_mobile: check.new_mobile,
      transpass: check.transpass,
    }),
    via: post('/v2-changemobile/validateotp', {}),
    // The server writes Philippine numbers without their dialling code.
    keep: (reply, { new_mobile }) => ({ ...reply, newMobile: new_mobile.replace(/^\+63/, '0') }),
    ...forGood(
      'Change Mobile Number',
      successes.ChangeMobile,
      'your mobile number was changed. The next code will go to the one that counts.',
    ),
  }),
};

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: types.RESET_ERROR }),
  clearChangeMobile: () => ({ type: types.CLEAR_CHANGE_MOBILE }),
});

/** Both passwords are digested as typed, unlike the password that approves a money move. */
function passwordChange(actionId: string, { current, next, confirmation }: PasswordChange) {
  return {
    ...asked(actionId),
    cur_pass: current,
    new_pass: next,
    new_pass_confirm: confirmation,
    ...signature(signer().regcode, current, next),
  };
}

/** The form says so if it is in front; who has left it is told all the same. */
function forGood(title: string, success: string, unclear: string) {
  return {
    done: () => holdAlert('Information', success),
    deed: () => ({ service: title }),
    canRepeat: true,
    unclear: { message: `We could not confirm whether ${unclear}` },
  };
}
