import type { MemberCall } from '../calls';
import { sendCode, takeCode } from '../codes';
import { checkMobile } from '../members';
import { Refusal } from '../Refusal';
import { forMember, ok } from '../rest';
import type { Service } from '../Service';
import type { Session } from '../World';

const codeFields = ['id', 'inputCode', 'mobileNumber', 'regcode'] as const;

export const transactionCodes: Service = {
  routes: {
    'POST /user-2fa/validate_transaction_otp': forMember(['regcode', 'ip'], ({ member, session }) => {
      session.hasPassedCode = false;
      // A refusal within a good status.
      if (member.needsCodes) return { code: '401', message: 'One-time code required' };
      return { message: 'Success' };
    }),
    'POST /user-2fa/transaction_sendOTP': forMember(['mobileNumber', 'regcode'], send),
    'POST /user-2fa/transaction_resendOTP': forMember(['mobileNumber', 'regcode', 'id'], send),
    'POST /user-2fa/transaction_validateOTP': forMember(codeFields, validate),

    // Payouts ask for a code each time, at addresses of their own.
    'POST /v2-otp/transaction-sendOTP': forMember(['mobileNumber', 'regcode'], send),
    'POST /v2-otp/transaction-resendOTP': forMember(['id', 'mobileNumber', 'regcode'], send),
    'POST /v2-otp/transaction-validateOTP': forMember(codeFields, validate),
  },
};

function send({ world, member, fields }: MemberCall<'mobileNumber'>) {
  checkMobile(member, fields.mobileNumber);
  return ok(sendCode(world, 'transaction', member, fields.mobileNumber));
}

function validate({ world, member, session, fields, body }: MemberCall<(typeof codeFields)[number]>) {
  takeCode(world, 'transaction', member, fields.inputCode, body.id);
  session.hasPassedCode = true;
  return ok({});
}

/** Refuses a money move that skipped the code. Trusted devices need none, unless the service always asks. */
export function checkCodePassed({ member, hasPassedCode }: Session, always = false) {
  if ((always || member.needsCodes) && !hasPassedCode) throw new Refusal('One-time code required');
}
