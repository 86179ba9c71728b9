import { maybe, record, rows, text } from '../../../api/answers';
import { post } from '../../../api/transports';
import { manila } from '../../../manila';
import { NavigationService } from '../../../navigation/NavigationService';
import { request } from '../../../store/request';
import * as types from '../types';

/** The fields of the account to change, under the code that allows it. */
export interface AccountUpdate {
  otpNumber: string;
  [field: string]: unknown;
}

/** Changing the account, under a code. */
export const account = {
  requestOtp: request({
    types: types.REQUEST_OTP,
    fields: (requestType: string) => ({ requestType }),
    via: post('/otp-number/request', {}),
  }),

  updateProfile: request({
    types: types.UPDATE_PROFILE,
    slot: 'updateProfile',
    resets: [types.RESET_ERROR],
    fields: ({ birthdate, ...update }: AccountUpdate & { birthdate?: string | Date }) => ({
      ...update,
      birthdate: birthdate && manila(birthdate).format('YYYY-MM-DD'),
      birthCityCode: undefined,
      birthProvinceCode: undefined,
      addressProvinceCode: undefined,
      addressCityCode: undefined,
    }),
    via: post('/account/update', {}),
    keep: (_, { otpNumber, ...update }) => update,
    done: () => NavigationService.navigate('Profile'),
    deed: () => ({ service: 'Profile' }),
    canRepeat: true,
    unclear: {
      message: 'We could not confirm whether your account was updated. Please look at your profile.',
    },
  }),

  changePassword: request({
    types: types.CHANGE_PASSWORD,
    slot: 'changePassword',
    resets: [types.RESET_ERROR],
    fields: (change: AccountUpdate) => change,
    via: post('/password/update', {
      data: maybe(record({ user: record({ accounts: rows({ regcode: text }) }) })),
    }),
    keep: (reply) => reply.data?.user.accounts ?? [],
    done: () => NavigationService.navigate('Home'),
    deed: () => ({ service: 'Change Password' }),
    canRepeat: true,
    unclear: {
      message:
        'We could not confirm whether your password was changed. At your next sign-in, please try the new one first.',
    },
  }),
};
