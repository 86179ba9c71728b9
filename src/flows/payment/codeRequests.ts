import type { Id } from '../../api/answers';
import { codeSent, passed, type CodeRecipient, type TypedCode } from '../../api/oneTimeCodes';
import { meaning, post } from '../../api/transports';
import { ipAddress } from '../../platform/device';
import { request, steps } from '../../store/request';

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
      via: post(`${path}sendOTP`, codeSent),
    }),

    ResendOTP: request({
      types: steps(type('RESEND_OTP')),
      slot: 'ResendOTPResponse',
      resets: [resets.resend],
      fields: (record: CodeRecipient & { id: Id }) => record,
      via: post(`${path}resendOTP`, {}),
    }),

    ValidateOTP: request({
      types: steps(type('VALIDATE_OTP')),
      slot: 'validateOTPResponse',
      resets: [resets.validate],
      fields: async (record: TypedCode & CodeRecipient) =>
        withIp ? { ...record, ip: await ipAddress() } : record,
      via: post(`${path}validateOTP`, passed),
    }),
  };
}

/** Asks whether this device may go on without a code. */
export function deviceCheck(type: (operation: string) => string, resets: string[]) {
  return request({
    types: steps(type('TRANSACTION_VALIDATON')),
    slot: 'TransactionValidationResponse',
    resets,
    fields: async (record: { regcode: string }) => ({ ...record, ip: await ipAddress() }),
    via: deviceAnswer('/user-2fa/validate_transaction_otp'),
  });
}

export const deviceAnswer = (path: string) =>
  meaning(post(path, passed), ({ code }) => Number(code) === 401 && { kind: 'codeNeeded' });
