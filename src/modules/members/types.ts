import { steps } from '../../store/request';

const type = (name: string) => `members/types/${name}`;

export const ACCOUNTS = steps(type('ACCOUNTS'));
export const LOGIN_ACCOUNT = steps(type('LOGIN_ACCOUNT'), '_LOADING', '_ERROR');
export const TREE_RESTRUCTURE = steps(type('TREE_RESTRUCTURE'), '_LOADING', '_ERROR');
// Named after the network feature, which has none of this name.
export const REGCODE_VALIDATION = steps('network/types/REGCODE_VALIDATION', '_INPROGRESS');

export const RESET_ERROR = type('RESET_ERROR');
