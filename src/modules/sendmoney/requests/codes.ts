import type { CodeRecipient, OtpSendReply, TypedCode } from '../../../api/oneTimeCodes';
import type { RestReply } from '../../../api/RestRequest';
import { post } from '../../../api/transports';
import { request, whole } from '../../../store/request';
import { loading, RESET_ERROR, RESET_RESEND, RESET_SEND, RESET_TRANS_VAL, RESET_VALIDATE } from '../types';
import { withAddress } from '../../../flows/payment/serverAction';

/** The one-time code that guards every move of money. */
export const codes = {
  /** Asks whether this device may go on without a code; refusal 401 says that it needs one. */
  TransactionValidation: request({
    types: loading('TRANSACTION_VALIDATON'),
    slot: 'TransactionValidationResponse',
    resets: [RESET_TRANS_VAL, RESET_ERROR],
    fields: withAddress<{ regcode: string }>('ip'),
    via: post<RestReply>('/user-2fa/validate_transaction_otp'),
    keep: whole,
  }),

  SendOTP: request({
    types: loading('SEND_OTP'),
    slot: 'SendOTPResponse',
    resets: [RESET_SEND],
    fields: (record: CodeRecipient) => record,
    via: post<OtpSendReply>('/user-2fa/transaction_sendOTP'),
    keep: whole,
  }),

  ResendOTP: request({
    types: loading('RESEND_OTP'),
    slot: 'ResendOTPResponse',
    resets: [RESET_RESEND],
    fields: (record: CodeRecipient & { id: string }) => record,
    via: post<RestReply>('/user-2fa/transaction_resendOTP'),
    keep: whole,
  }),

  ValidateOTP: request({
    types: loading('VALIDATE_OTP'),
    slot: 'validateOTPResponse',
    resets: [RESET_VALIDATE],
    fields: (record: TypedCode & CodeRecipient) => record,
    via: post<RestReply>('/user-2fa/transaction_validateOTP'),
    keep: whole,
  }),
};
