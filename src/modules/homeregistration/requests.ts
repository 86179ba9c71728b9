import { codeSent } from '../../api/oneTimeCodes';
import { post } from '../../api/transports';
import { membersRegistration } from '../../flows/registration/requests';
import { showAlert } from '../../platform/alert';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import { creators } from '../login/requests';
import { NEW_REG_MOBILE_RESEND_OTP, NEW_REG_MOBILE_SENDOTP } from '../login/types';

/** The sign-in's creators, for a member who is signed in already. */
export const useActions = makeUseActions({
  ...creators,
  ...membersRegistration,

  mobileResendOTP: request({
    // The new code takes the place of the first.
    types: { ...NEW_REG_MOBILE_RESEND_OTP, success: NEW_REG_MOBILE_SENDOTP.success },
    fields: (record: { id: string; mobileNumber: string }) => record,
    via: async (fields, isForGood) => {
      const reply = await resend(fields, isForGood);
      showAlert('Alert', 'Verification Code was resent successfully!');
      return reply;
    },
  }),
});

const resend = post('/signup/resendOTP', codeSent);
