import { steps } from '../../store/request';

const type = (name: string) => `network/types/${name}`;

/** The action types of one operation. */
export const inProgress = (operation: string, failed?: string) =>
  steps(type(operation), '_INPROGRESS', failed);

export const RESET_ERROR = type('RESET_ERROR');
/** Acts on the slots of the conversion, the referrals and the genealogy. */
export const RESET_ERROR_TRANS = type('RESET_ERROR_TRANS');
