import { meaning, namedAction } from '../../api/transports';
import { holdAlert } from '../../platform/alert';
import { deviceId, ipAddress } from '../../platform/device';
import type { Unclear } from '../../store/sayings';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import type { Code, dealerRegistration, Person, Place } from './registration';
import { signInStep } from './signInStep';
import * as types from './types';

const usernameTaken = 'Username has already taken. Please try different username!';

/** Where a visitor can try. */
const toSignIn: Unclear['look'] = { label: 'Sign In', route: signInStep };

/** What a registration is that got no clear answer. */
export const accountUnclear: Unclear = {
  message:
    'We could not confirm whether the account was created. ' +
    'Please try to sign in with it before you register again.',
  look: toSignIn,
};

const created = 'This account has been created. You can sign in with it now.';

/** For whoever has left the wizard, whose own page tells it else. */
export const tellOfAccount = (username: string) => holdAlert(username, created);

export const accountCreated: Unclear = { message: created, look: toSignIn };

const send = namedAction({});

interface Options {
  /** The check of a registration code tells the device's address. */
  withIp?: boolean;
}

/** A feature's requests that open an account. All features announce them by the same action types. */
export function registrationRequests({ withIp }: Options = {}) {
  return {
    newRegUsernameValidation: request({
      types: types.NEW_REG_USERNAME_VALIDATION,
      slot: 'newRegUsernameValidationResponse',
      resets: [types.RESET_ERROR],
      fields: ({ username }: Pick<Person, 'username'>) => ({
        ...action('verify_usernamev2'),
        username: username.trim(),
      }),
      via: meaning(send, () => ({ message: usernameTaken })),
    }),

    VerifyRegCode: request({
      types: types.NEW_REG_VERIFY_REG_CODE,
      slot: 'VerifyRegCodeResponse',
      resets: [types.RESET_ERROR],
      fields: async ({ regcode, pin, trackno }: Code) => ({
        ...action('verify_reg_code'),
        regcode,
        pin,
        trackno,
        ...(withIp && { ip: await ipAddress() }),
      }),
      via: send,
    }),

    VerifyNetwork: request({
      types: types.NEW_REG_VERIFY_NETWORK,
      slot: 'VerifyNetworkResponse',
      resets: [types.RESET_ERROR],
      fields: async ({ regcode, directReferral, placement, position }: Place & Pick<Code, 'regcode'>) => ({
        ...action('verify_networkv2'),
        regcode,
        directReferral,
        placement,
        position,
        ip: await ipAddress(),
      }),
      via: send,
    }),

    DealerRegistrationSubmit: request({
      types: types.NEW_REG_DEALER_SUBMIT,
      slot: 'DealerRegistrationSubmitResponse',
      resets: [types.RESET_ERROR],
      fields: async (form: ReturnType<typeof dealerRegistration>) => ({ ...form, ip: await ipAddress() }),
      via: send,
      keep: (reply, { username }) => ({ ...reply, username }),
      done: ({ username }) => tellOfAccount(username),
      // Each code makes one account.
      deed: ({ username, regcode }) => ({ service: 'New account', whom: username, key: [regcode] }),
      next: accountCreated,
      unclear: accountUnclear,
    }),
  };
}

const action = (name: string) => ({ actionId: `qrx_registration_service/${name}`, dev_id: deviceId() });

/** For members, who open accounts for themselves and for others. */
export const membersRegistration = registrationRequests({ withIp: true });

export const useRegistration = makeUseActions({
  ...membersRegistration,
  resetError: () => ({ type: types.RESET_ERROR }),
});
