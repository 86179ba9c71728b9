import { randomUUID } from 'node:crypto';

import type { Call } from '../calls';
import { sendCode, takeCode } from '../codes';
import { unsigned } from '../gateway';
import { checkMobile, newPassword } from '../members';
import { page } from '../page';
import { Refusal, lostSession } from '../Refusal';
import { ok, open } from '../rest';
import type { Service } from '../Service';
import { type Member, type Session, type World, perWorld } from '../World';

const credentials = ['username', 'password', 'platform', 'device_id'] as const;

/** The devices that wait for the link in the message sent to their member. */
const activations = perWorld(() => new Map<string, () => void>());

export const signIn: Service = {
  routes: {
    'POST /user/login': open(credentials, ({ world, fields, address }) => {
      const member = authenticate(world, fields);
      if (member.activatedDevices && !member.activatedDevices.has(fields.device_id)) {
        sendActivation(world, member, fields.device_id, address);
        const notice = `This device is not activated yet. Open the link that we sent to ${member.email}.`;
        throw new Refusal('Device activation required', 411, notice);
      }
      return ok(sessionRecord(world.openSession(member, false)));
    }),
    'POST /user/resend/deviceActivation': open(credentials, ({ world, fields, address }) => {
      const member = authenticate(world, fields);
      sendActivation(world, member, fields.device_id, address);
      return ok({ M: `The activation link was sent to ${member.email}.` });
    }),
    'GET /user/activateDevice/:key': open(['key'], ({ world, fields }) => {
      const activate = activations(world).get(fields.key);
      if (!activate) return page('This link is not valid', '<p>Sign in again to get a new one.</p>', 404);
      activate();
      return page('Your device is activated', '<p>Go back to Solvano and sign in.</p>');
    }),

    'POST /user-2fa/validate_login_otp': open(['regcode', 'ip'], ({ world, fields }) => {
      const member = memberSigningIn(world, fields.regcode);
      if (member.needsCodes) throw new Refusal('One-time code required', 401);
      confirmSessions(world, member);
      return ok({});
    }),
    'POST /user-2fa/login_sendOTP': open(['mobileNumber', 'regcode'], send),
    'POST /user-2fa/login_resendOTP': open(['mobileNumber', 'regcode', 'id'], send),
    'POST /user-2fa/login_validateOTP': open(
      ['id', 'inputCode', 'mobileNumber', 'regcode', 'ip'],
      ({ world, fields, body }) => {
        const member = memberSigningIn(world, fields.regcode);
        takeCode(world, 'sign-in', member, fields.inputCode, body.id);
        confirmSessions(world, member);
        return ok({});
      },
    ),

    'POST /v2-otp/sendOTP': open(['mobileNumber', 'regcode'], ({ world, fields }) =>
      ok(sendCode(world, 'mobile verification', world.member(fields.regcode), fields.mobileNumber)),
    ),
    'POST /v2-otp/validateOTP': open(
      ['mobileNumber', 'id', 'inputCode', 'regcode'],
      ({ world, fields, body }) => {
        takeCode(world, 'mobile verification', world.member(fields.regcode), fields.inputCode, body.id);
        return ok({});
      },
    ),
    'POST /v2-email-otp/sendEmailOTP': open(['email', 'regcode'], ({ world, fields }) =>
      ok(sendCode(world, 'e-mail verification', world.member(fields.regcode), fields.email)),
    ),
    'POST /v2-email-otp/validateEmailOTP': open(
      ['email', 'inputCode', 'id', 'regcode'],
      ({ world, fields, body }) => {
        takeCode(world, 'e-mail verification', world.member(fields.regcode), fields.inputCode, body.id);
        return ok({});
      },
    ),
  },
  actions: {
    'qrx_login/forgot_login_password': unsigned(
      ['regcode', 'username', 'email_address'],
      ({ world, fields }) => {
        const member = world.member(fields.regcode);
        if (member.username !== fields.username || member.email !== fields.email_address) {
          throw new Refusal('Member not found');
        }
        member.password = newPassword(world, member, 'login');
        return { M: 'Your new login password has been sent to your email address.' };
      },
    ),
  },
};

/** The signed-in member's record, as the app keeps it. */
export function sessionRecord({ token, member }: Session) {
  return {
    REGCODE: member.regcode,
    SYSTEM_KEY_TOKEN: { token },
    USERNAME: member.username,
    FIRSTNAME: member.firstName,
    MIDDLENAME: member.middleName,
    LASTNAME: member.lastName,
    USERLEVEL: member.userLevel,
    ...changingDetails(member),
  };
}

/** What can change while a member is signed in. */
export function changingDetails({ email, mobile, kyc, flags }: Member) {
  const contacts = { EMAIL: email, MOBILE: mobile };
  return { ...contacts, USER_KYC: kyc.status, KYC_LEVEL: kyc.level, USER_ACCESS_LEVEL: flags };
}

function authenticate(world: World, { username, password }: { username: string; password: string }) {
  const member = world.members.find((each) => each.username === username);
  if (member?.password !== password) throw new Refusal('Invalid username or password');
  return member;
}

/** The steps after the password name the member only, who must have passed it. */
function memberSigningIn(world: World, regcode: string) {
  const session = [...world.sessions.values()].find(({ member }) => member.regcode === regcode);
  if (!session) throw lostSession();
  return session.member;
}

function confirmSessions(world: World, member: Member) {
  for (const session of world.sessions.values()) if (session.member === member) session.isConfirmed = true;
}

function send({ world, fields }: Call<'mobileNumber' | 'regcode'>) {
  const member = memberSigningIn(world, fields.regcode);
  checkMobile(member, fields.mobileNumber);
  return ok(sendCode(world, 'sign-in', member, fields.mobileNumber));
}

function sendActivation(world: World, member: Member, device: string, address: string) {
  const key = randomUUID();
  activations(world).set(key, () => member.activatedDevices?.add(device));
  world.send({ to: member.email, text: `Activate your new device: ${address}/user/activateDevice/${key}` });
}
