import { steps } from '../../store/request';

const type = (name: string) => `loading/types/${name}`;
const inProgress = (operation: string) => steps(type(operation), '_INPROGRESS');

export const FETCH_REGULAR_LOAD = inProgress('FETCH_REGULAR_LOAD');
export const FETCH_SPECIAL_CARD = inProgress('FETCH_SPECIAL_CARD');
export const FETCH_PREPAID_CARD = inProgress('FETCH_PREPAID_CARD');
/** the vouchers' plan lists */
export const INTERNATIONAL = inProgress('INTERNATIONAL');

export const REGULAR_LOAD = inProgress('REGULAR_LOAD');
/** special loads, too */
export const PREPAID_LOAD = inProgress('PREPAID_LOAD');
/** the vouchers' purchases */
export const LOADING = inProgress('LOADING');

export const DING_FETCH_COUNTRY = inProgress('DING_FETCH_COUNTRY');
export const DING_FETCH_PROVIDERS = inProgress('DING_FETCH_PROVIDERS');
export const DING_FETCH_PLAN_CODES = inProgress('DING_FETCH_PLAN_CODES');
export const DING_FINAL_TRANSACTION = inProgress('DING_FINAL_TRANSACTION');

export const RESET_ERROR = type('RESET_ERROR');
