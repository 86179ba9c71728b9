import { steps } from '../../store/request';

export const type = (name: string) => `cashin/types/${name}`;

/** The action types of one operation. Their texts stay as they are, misspelt or not. */
export const loading = (operation: string) => steps(type(operation));

export const FUND_REQUEST = steps(type('FUND_REQUEST'), '_INPROGRESS');

export const RESET_ERROR = type('RESET_ERROR');
export const RESET_ERROR_TRACKING = type('RESET_ERROR_TRACKING');
export const RESET_SEND = type('RESET_SEND');
export const RESET_RESEND = type('RESET_RESEND');
export const RESET_VALIDATE = type('RESET_VALIDATE');
