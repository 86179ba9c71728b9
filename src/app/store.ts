import { configureStore, isAction, type Middleware } from '@reduxjs/toolkit';

import { shareLogouts } from '../platform/otherTabs';
import { storage } from '../platform/storage';
import { DEED_ENDED, LOGOUT } from '../store/reducers';
import { createSavedState, LOAD, type Tree } from '../store/savedState';
import { currentMember, sessionMiddleware } from '../store/session';
import type { RootState } from '../store/useStore';
import { rootReducer, savedPart, withoutOthers } from './rootReducer';

export const savedState = createSavedState('velmora-key', 1000, partToSave);

export function createStore() {
  return configureStore({
    reducer: rootReducer,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({
        serializableCheck: { ignoredActions: [LOAD], warnAfter: 200 },
        immutableCheck: { warnAfter: 200 },
      }).concat(leaveAllTabs, sessionMiddleware, saveAtOnce, savedState.middleware),
  });
}

/**
 * After a pause it could be too late: the app may end, and begin with what was before money moved, or with a member who has
 * signed out.
 */
const saveAtOnce: Middleware = () => (next) => (action) => {
  const result = next(action);
  if (isAction(action) && [DEED_ENDED, LOGOUT].includes(action.type)) savedState.flush();
  return result;
};

/**
 * Whoever comes to a browser after a member would find the other tabs open. A session that a server has ended is the tab's
 * own.
 */
const leaveAllTabs: Middleware = ({ dispatch }) => {
  const tell = shareLogouts((member) => {
    if (member === currentMember()) dispatch({ type: LOGOUT });
  });
  return (next) => (action) => {
    if (isAction(action) && action.type === LOGOUT && 'isWanted' in action && currentMember())
      tell(currentMember());
    return next(action);
  };
};

export const store = createStore();

/** A session is written only when the sign-in is complete: a password alone signs nobody in. */
function partToSave(state: RootState): Tree {
  const { session, ...visitor } = state.login;
  if (state.login.isLoggedIn) return savedPart(storage.isShared ? withoutOthers(state) : { ...state });
  // Whoever comes to a browser after a member can read what it has saved. Lists, such as those of recent recipients, stay in
  // memory alone, for as long as the page is open.
  return savedPart(storage.isShared ? { hotel: state.hotel } : { ...state, login: visitor });
}
