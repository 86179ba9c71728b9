import { ownSlots } from '../../store/reducers';
import { steps } from '../../store/request';

export const type = (name: string) => `sendmoney/types/${name}`;

/** The action types of one operation. Their texts stay as they are, misspelt or not. */
export const loading = (operation: string) => steps(type(operation));
export const inProgress = (operation: string) => steps(type(operation), '_INPROGRESS');

export const SEND_MONEY = loading('SEND_MONEY');
export const SEND_GCASH = loading('SEND_GCASH');

// Each acts on slots of every flow, whichever screen asks for it.
export const RESET_ERROR = type('RESET_ERROR');
export const RESET_ERROR_BACK = type('RESET_ERROR_BACK');
export const RESET_ERROR_SUBMIT = type('RESET_ERROR_SUBMIT');
export const RESET_SEND = type('RESET_SEND');
export const RESET_RESEND = type('RESET_RESEND');
export const RESET_VALIDATE = type('RESET_VALIDATE');
export const RESET_TRANS_VAL = type('RESET_TRANS_VAL');
export const RESET_BEFORE_SUMMARY = type('RESET_BEFORE_SUMMARY');

export const ownSlot = ownSlots(RESET_ERROR);
