import { sendCode, takeCode } from '../codes';
import { checkPlace, takePlace } from '../downline';
import { unsigned } from '../gateway';
import { Refusal } from '../Refusal';
import { ok, open } from '../rest';
import { newMember } from '../seed';
import type { Service } from '../Service';
import { type World, perWorld } from '../World';
import { sessionRecord } from './signIn';

const device = ['platform', 'device_id'] as const;
const freeAccount = ['username', 'password', 'firstName', 'lastName', 'middleName', 'emailAddress'] as const;
const passwords = ['username', 'loginpass', 'transpass'] as const;
const person = ['lastname', 'firstname', 'middlename', 'birthdate', 'zipcode', 'mobileno', 'email'] as const;
const code = ['regcode', 'pin', 'trackno'] as const;
const place = ['directReferral', 'placement', 'position', 'ip'] as const;
const proofs = ['address', 'scode', 'answer', 'm_code', 'c_code'] as const;

/** How visitors become members, and members open further accounts. */
export const registration: Service = {
  routes: {
    'POST /signup/sendOTP': open(['mobileNumber'], ({ world, fields }) => send(world, fields.mobileNumber)),
    'POST /signup/resendOTP': open(['id', 'dev_id', 'mobileNumber', ...device], ({ world, fields }) =>
      send(world, fields.mobileNumber),
    ),
    'POST /signup/validateOTP': open(['id', 'mobileNumber', 'inputCode'], ({ world, fields, body }) => {
      takeCode(world, 'registration', visitor(fields.mobileNumber), fields.inputCode, body.id);
      return ok({});
    }),
    'POST /user/register': open(
      [...freeAccount, 'mobileNumber', 'transPass', 'companyGroup', 'actionId', ...device],
      ({ world, fields }) => {
        checkUsername(world, fields.username);
        const member = newMember(nextRegcode(world), false, {
          username: fields.username,
          password: fields.password,
          transactionPassword: fields.transPass,
          firstName: fields.firstName,
          middleName: fields.middleName.replace('N/A', ''),
          lastName: fields.lastName,
          email: fields.emailAddress,
          mobile: fields.mobileNumber,
        });
        world.members.push(member);
        return { code: 201, data: sessionRecord(world.openSession(member, true)) };
      },
    ),
  },

  actions: {
    'qrx_registration_service/verify_usernamev2': unsigned(['username'], ({ world, fields }) => {
      checkUsername(world, fields.username);
      return valid;
    }),
    'qrx_registration_service/verify_reg_code': unsigned(code, ({ world, fields }) => {
      findCode(world, fields);
      return valid;
    }),
    'qrx_registration_service/verify_networkv2': unsigned(['regcode', ...place], ({ world, fields }) => {
      checkPlace(world, placeOf(fields));
      return valid;
    }),
    'qrx_registration_service/dealer_register_v2': unsigned(
      [...passwords, ...person, ...code, ...place, ...proofs],
      ({ world, fields }) => {
        const used = findCode(world, fields);
        checkUsername(world, fields.username);
        const member = newMember(nextRegcode(world), true, {
          username: fields.username,
          password: fields.loginpass,
          transactionPassword: fields.transpass,
          firstName: fields.firstname,
          middleName: fields.middlename,
          lastName: fields.lastname,
          email: fields.email,
          mobile: fields.mobileno,
        });
        takePlace(world, member, placeOf(fields));
        world.members.push(member);
        unusedCodes(world).delete(used);
        return {};
      },
    ),
  },
};

/** The checks say yes in words, and without a number for it. */
const valid = { S: undefined, M: 'Valid' };

/** The codes of a sign-up belong to a number, since there is no member yet. */
const visitor = (mobileNumber: string) => ({ regcode: mobileNumber });

const send = (world: World, mobileNumber: string) =>
  ok(sendCode(world, 'registration', visitor(mobileNumber), mobileNumber));

const codes = [1001, 1002, 1003, 1004, 1005].map((number) => ({
  regcode: `REG${number}`,
  pin: `${number}`,
  trackno: `AR${number}`,
}));

/** Each makes one account. */
const unusedCodes = perWorld(() => new Set(codes));

function findCode(world: World, { regcode, pin, trackno }: Record<(typeof code)[number], string>) {
  const found = [...unusedCodes(world)].find((each) => each.regcode === regcode);
  if (found?.pin !== pin || found.trackno !== trackno) throw new Refusal('Invalid registration code');
  return found;
}

function checkUsername(world: World, username: string) {
  if (world.members.some((member) => member.username === username)) {
    throw new Refusal('Username already exists');
  }
}

const nextRegcode = (world: World) => `VLM${6_000_001 + world.members.length}`;

const placeOf = (fields: Record<(typeof place)[number], string>) => ({
  sponsor: fields.directReferral,
  upline: fields.placement,
  position: fields.position,
});
