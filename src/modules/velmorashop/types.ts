import { steps } from '../../store/request';

const type = (name: string) => `velmorashop/types/${name}`;

export const FETCH_PRODUCT_LIST = steps(type('FETCH_PRODUCT_LIST'), '_INPROGRESS');

export const RESET_ERROR = type('RESET_ERROR');
