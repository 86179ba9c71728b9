import { steps } from '../../store/request';

const type = (name: string) => `bills/types/${name}`;

export const GET_BILLERS = steps(type('GET_BILLERS'));
export const GET_BILLERS_FIELDS = steps(type('GET_BILLERS_FIELDS'));
export const BILLS_TRANSACTION = steps(type('BILLS_TRANSACTION'));

export const RESET_ERROR = type('RESET_ERROR');
