import { ownSlots } from '../../store/reducers';
import { steps } from '../../store/request';

export const type = (name: string) => `remittance/types/${name}`;

/** The action types of one operation. Their texts stay as they are, misspelt or not. */
export const loading = (operation: string) => steps(type(operation));
export const inProgress = (operation: string) => steps(type(operation), '_INPROGRESS');

export const RESET_ERROR = type('RESET_ERROR');
export const RESET_ERROR_STATUS = type('RESET_ERROR_STATUS');
export const SEND_OTP_RESET_ERROR = type('SEND_OTP_RESET_ERROR');

export const ownSlot = ownSlots(RESET_ERROR);
