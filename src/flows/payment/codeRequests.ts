import type { CodeRecipient, OtpSendReply, TypedCode } from '../../api/oneTimeCodes';
import type { RestReply } from '../../api/RestRequest';
import { post } from '../../api/transports';
import { accepted, request, steps, whole } from '../../store/request';
import { withAddress } from './serverAction';

interface CodeResets {
  check: string[];
  send: string[];
  resend: string[];
  validate: string[];
}

/** A feature's requests of the one-time code that guards every move of money. */
export function codeRequests(type: (operation: string) => string, resets: CodeResets) {
  return {
    /** Asks whether this device may go on without a code; refusal 401 says that it needs one. */
    TransactionValidation: request({
      types: steps(type('TRANSACTION_VALIDATON')),
      slot: 'TransactionValidationResponse',
      resets: resets.check,
      fields: withAddress<{ regcode: string }>('ip'),
      via: post<RestReply>('/user-2fa/validate_transaction_otp'),
      keep: accepted,
    }),

    SendOTP: request({
      types: steps(type('SEND_OTP')),
      slot: 'SendOTPResponse',
      resets: resets.send,
      fields: (record: CodeRecipient) => record,
      via: post<OtpSendReply>('/user-2fa/transaction_sendOTP'),
      keep: accepted,
    }),

    ResendOTP: request({
      types: steps(type('RESEND_OTP')),
      slot: 'ResendOTPResponse',
      resets: resets.resend,
      fields: (record: CodeRecipient & { id: string }) => record,
      via: post<RestReply>('/user-2fa/transaction_resendOTP'),
      keep: whole,
    }),

    ValidateOTP: request({
      types: steps(type('VALIDATE_OTP')),
      slot: 'validateOTPResponse',
      resets: resets.validate,
      fields: (record: TypedCode & CodeRecipient) => record,
      via: post<RestReply>('/user-2fa/transaction_validateOTP'),
      keep: accepted,
    }),
  };
}
