import { steps } from '../../store/request';

// Features that open accounts announce it alike: the slices of each answer to them.
const type = (name: string) => `login/types/${name}`;

export const RESET_ERROR = type('RESET_ERROR');

export const NEW_REG_USERNAME_VALIDATION = steps(type('NEW_REG_USERNAME_VALIDATION'));
export const NEW_REG_VERIFY_REG_CODE = steps(type('NEW_REG_VERIFY_REG_CODE'));
export const NEW_REG_VERIFY_NETWORK = steps(type('NEW_REG_VERIFY_NETWORK'));
export const NEW_REG_DEALER_SUBMIT = steps(type('NEW_REG_DEALER_SUBMIT'));
