import type { Id } from '../../../api/answers';
import { codeSent, passed, type TypedCode } from '../../../api/oneTimeCodes';
import { post } from '../../../api/transports';
import { retailerRegistration } from '../../../flows/registration/freeAccount';
import {
  accountCreated,
  accountUnclear,
  registrationRequests,
  tellOfAccount,
} from '../../../flows/registration/requests';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import * as types from '../types';
import { device } from './signIn';

export const signUp = {
  mobileSendOTP: request({
    types: types.NEW_REG_MOBILE_SENDOTP,
    slot: 'newRegMobileSendOTPResponse',
    resets: [types.RESET_SEND_OTP_ERROR],
    fields: (record: { mobileNumber: string }) => record,
    via: post('/signup/sendOTP', codeSent),
  }),

  newRegMobileReSendOTP: request({
    ...types.ownSlot(types.NEW_REG_MOBILE_RESEND_OTP, 'newRegMobileReSendOTPResponse'),
    fields: ({ id, mobileNumber }: { id: Id; mobileNumber: string }) => ({
      id,
      dev_id: deviceId(),
      mobileNumber,
      ...device(),
    }),
    via: post('/signup/resendOTP', {}),
  }),

  mobileValidateOTP: request({
    ...types.ownSlot(types.NEW_REG_MOBILE_VALIDATE_OTP, 'newRegMobileValidateOTPResponse'),
    fields: ({ id, mobileNumber, inputCode }: TypedCode) => ({ id, mobileNumber, inputCode }),
    via: post('/signup/validateOTP', passed),
  }),

  ...registrationRequests(),

  RetailerRegistrationSubmit: request({
    ...types.ownSlot(types.NEW_REG_RETAILER_SUBMIT, 'RetailerRegistrationSubmitResponse'),
    fields: retailerRegistration,
    via: post('/user/register', {}),
    done: (_, [{ username }]) => tellOfAccount(username),
    deed: ({ username }) => ({ service: 'New account', whom: username }),
    next: accountCreated,
    unclear: accountUnclear,
  }),
};
