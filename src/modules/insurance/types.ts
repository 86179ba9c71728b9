import { ownSlots } from '../../store/reducers';
import { steps } from '../../store/request';

const type = (name: string) => `insurance/types/${name}`;

/** The action types of one operation. */
export const inProgress = (operation: string) => steps(type(operation), '_INPROGRESS');

export const RESET_ERROR = type('RESET_ERROR');
export const RESET_ERROR_TRANS = type('RESET_ERROR_TRANS');

export const ownSlot = ownSlots(RESET_ERROR);
