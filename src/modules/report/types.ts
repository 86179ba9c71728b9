import { steps } from '../../store/request';

const type = (name: string) => `report/types/${name}`;

export const GET_REPORT = steps(type('GET_REPORT'), '_INPROGRESS');
export const GET_REPORT_MORE = steps(type('GET_REPORT_MORE'), '_INPROGRESS');

export const RESET_ERROR = type('RESET_ERROR');
