import { makeUseActions } from '../../store/useActions';

export const useActions = makeUseActions({
  activeDrawer: (label: string) => ({ type: 'home/types/SET_ACTIVE_DRAWER', data: label }),
});
