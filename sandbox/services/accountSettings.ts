import { checkTransactionPassword } from '../calls';
import { sendCode, takeCode } from '../codes';
import { signed, signedWithPair, signedWithPassword } from '../gateway';
import { checkMobile, isSameMobile, newPassword } from '../members';
import { Refusal } from '../Refusal';
import { forMember, ok } from '../rest';
import type { Service } from '../Service';
import { perWorld } from '../World';

/** The new addresses that wait for their code, by member. */
const newEmails = perWorld(() => new Map<string, string>());

const passwordChange = ['cur_pass', 'new_pass', 'new_pass_confirm'] as const;

export const accountSettings: Service = {
  actions: {
    'qrx_login/change_email': signedWithPassword(
      ['cur_email', 'new_email', 'new_email_confirm'],
      ({ world, member, fields }) => {
        if (fields.cur_email !== member.email) throw new Refusal('Invalid current email address');
        if (fields.new_email !== fields.new_email_confirm) throw new Refusal('Email does not match');
        newEmails(world).set(member.regcode, fields.new_email);
        sendCode(world, 'e-mail change', member, member.mobile);
        return { M: 'Code sent' };
      },
    ),
    'qrx_login/change_email_verify': signedWithPair(['code'], ({ world, member, fields }) => {
      takeCode(world, 'e-mail change', member, fields.code);
      member.email = newEmails(world).get(member.regcode) ?? member.email;
      return { M: 'Success' };
    }),
    'qrx_login/change_transaction_password2': signed(
      ({ member, fields }) => [member.regcode, fields.cur_pass, fields.new_pass],
      passwordChange,
      ({ member, fields }) => {
        checkTransactionPassword(member, fields.cur_pass);
        member.transactionPassword = confirmed(fields);
        return { M: 'Success' };
      },
    ),
    'qrx_login/change_login_password2': signed(
      ({ member, fields }) => [member.regcode, fields.cur_pass, fields.new_pass],
      passwordChange,
      ({ member, fields }) => {
        if (fields.cur_pass !== member.password) throw new Refusal('Invalid current password');
        member.password = confirmed(fields);
        return { M: 'Success' };
      },
    ),
    'qrx_login/forgot_transaction_password': signed(
      ({ member }) => [member.regcode],
      [],
      ({ world, member }) => {
        member.transactionPassword = newPassword(world, member, 'transaction');
        return { M: 'Your new transaction password has been sent to your email address.' };
      },
    ),
  },
  routes: {
    'POST /v2-changemobile/otp': forMember(
      ['regcode', 'session', 'dev_id', 'cur_mobile', 'new_mobile', 'confirmMobile', 'transpass'],
      ({ world, member, fields }) => {
        checkTransactionPassword(member, fields.transpass);
        checkMobile(member, fields.cur_mobile);
        if (isSameMobile(fields.cur_mobile, fields.new_mobile)) throw new Refusal('Nothing to change');
        if (fields.new_mobile !== fields.confirmMobile) throw new Refusal('Mobile number does not match');
        return ok(sendCode(world, 'mobile change', member, member.email));
      },
    ),
    'POST /v2-changemobile/resendotp': forMember(['id', 'regcode', 'session'], ({ world, member }) =>
      ok(sendCode(world, 'mobile change', member, member.email)),
    ),
    'POST /v2-changemobile/validateotp': forMember(
      ['id', 'inputCode', 'regcode', 'session', 'cur_mobile', 'new_mobile', 'transpass'],
      ({ world, member, fields, body }) => {
        checkTransactionPassword(member, fields.transpass);
        takeCode(world, 'mobile change', member, fields.inputCode, body.id);
        member.mobile = fields.new_mobile.replace(/^\+63/, '0');
        return ok({});
      },
    ),
  },
};

function confirmed({ new_pass, new_pass_confirm }: { new_pass: string; new_pass_confirm: string }): string {
  if (!new_pass || new_pass !== new_pass_confirm) throw new Refusal('Password does not match');
  return new_pass;
}
