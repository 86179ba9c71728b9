import { makeUseActions } from '../../store/useActions';
import { local } from './requests/local';
import { topUp } from './requests/topUp';
import { vouchers } from './requests/vouchers';
import { RESET_ERROR } from './types';

export const requests = { ...local, ...vouchers, ...topUp };

export const useActions = makeUseActions({ ...requests, resetError: () => ({ type: RESET_ERROR }) });
