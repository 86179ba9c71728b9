import { makeUseActions } from '../../store/useActions';
import type { Capture } from './application';
import { account } from './requests/account';
import { verification } from './requests/verification';
import { RESET_ERROR, SET_EDIT_PROFILE } from './types';

export const requests = { ...verification, ...account };

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: RESET_ERROR }),
  setEditProfile: (data: Capture) => ({ type: SET_EDIT_PROFILE, data }),
});
