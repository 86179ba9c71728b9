import { steps } from '../../store/request';

const type = (name: string) => `kyc/types/${name}`;
const request = (name: string) => steps(type(name), '_LOAD');

export const GET_USER_DETAILS = request('GET_USER_DETAILS');
export const UPLOADING = request('UPLOADING');
export const UPLOADING_SELFIE = request('UPLOADING_SELFIE');
/** An application that has arrived is the newest that is known of the verification. */
export const APPLY = { ...request('APPLY'), success: GET_USER_DETAILS.success };
export const GET_IDS = request('GET_IDS');
export const REQUEST_OTP = request('REQUEST_OTP');
export const UPDATE_PROFILE = request('UPDATE_PROFILE');
export const CHANGE_PASSWORD = request('CHANGE_PASSWORD');

export const RESET_ERROR = type('RESET_ERROR');
export const SET_EDIT_PROFILE = type('SET_EDIT_PROFILE');
