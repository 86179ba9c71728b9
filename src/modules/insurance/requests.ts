import { makeUseActions } from '../../store/useActions';
import { fpg } from './requests/fpg';
import { malayan } from './requests/malayan';
import { maxiCare } from './requests/maxiCare';
import { RESET_ERROR, RESET_ERROR_TRANS } from './types';

export const requests = { ...fpg, ...malayan, ...maxiCare };

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: RESET_ERROR }),
  RESET_ERROR_TRANS: () => ({ type: RESET_ERROR_TRANS }),
});
