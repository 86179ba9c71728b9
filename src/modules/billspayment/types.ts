import { steps } from '../../store/request';

const type = (name: string) => `bills/types/${name}`;

export const GET_BILLERS = steps(type('GET_BILLERS'));
export const BILLS_TRANSACTION_SUCCESS = type('BILLS_TRANSACTION_SUCCESS');
