import type { CodeRecipient, OtpSendReply, TypedCode } from '../../api/oneTimeCodes';
import type { RestReply } from '../../api/RestRequest';
import { post } from '../../api/transports';
import { accepted, request, steps, whole } from '../../store/request';
import { withAddress } from './serverAction';

interface Codes {
  /** makes the feature's action types */
  type: (operation: string) => string;
  /** The feature's own address, up to the name of each operation. */
  path?: string;
  /** The check of a typed code tells the device's address. */
  withIp?: boolean;
  /** the action types that empty each slot */
  resets: Record<'send' | 'resend' | 'validate', string>;
}

/** A feature's requests of the one-time code that guards every move of money. */
export function codeRequests({ type, path = '/user-2fa/transaction_', withIp, resets }: Codes) {
  return {
    SendOTP: request({
      types: steps(type('SEND_OTP')),
      slot: 'SendOTPResponse',
      resets: [resets.send],
      fields: (record: CodeRecipient) => record,
      via: post<OtpSendReply>(`${path}sendOTP`),
      keep: accepted,
    }),

    ResendOTP: request({
      types: steps(type('RESEND_OTP')),
      slot: 'ResendOTPResponse',
      resets: [resets.resend],
      fields: (record: CodeRecipient & { id: string }) => record,
      via: post<RestReply>(`${path}resendOTP`),
      keep: whole,
    }),

    ValidateOTP: request({
      types: steps(type('VALIDATE_OTP')),
      slot: 'validateOTPResponse',
      resets: [resets.validate],
      fields: withIp
        ? withAddress<TypedCode & CodeRecipient>('ip')
        : (record: TypedCode & CodeRecipient) => record,
      via: post<RestReply>(`${path}validateOTP`),
      keep: accepted,
    }),
  };
}

/** Asks whether this device may go on without a code; refusal 401 says that it needs one. */
export function deviceCheck(type: (operation: string) => string, resets: string[]) {
  return request({
    types: steps(type('TRANSACTION_VALIDATON')),
    slot: 'TransactionValidationResponse',
    resets,
    fields: withAddress<{ regcode: string }>('ip'),
    via: post<RestReply>('/user-2fa/validate_transaction_otp'),
    keep: accepted,
  });
}
