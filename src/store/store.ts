import { configureStore } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';

import { rootReducer, type RootState } from './rootReducer';
import { createSavedState, LOAD, type Tree } from './savedState';
import { sessionMiddleware } from './session';

export const savedState = createSavedState('velmora-key', 1000, partToSave);

export function createStore() {
  return configureStore({
    reducer: rootReducer,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ serializableCheck: { ignoredActions: [LOAD] } }).concat(
        sessionMiddleware,
        savedState.middleware,
      ),
  });
}

export const store = createStore();

/** Reads the state that more than one screen shares. */
export const useStore = useSelector.withTypes<RootState>();

/** A password alone signs nobody in: until the sign-in is complete, nothing of its member is written. */
function partToSave(state: RootState): Tree {
  const { login, register, homeregistration } = state;
  if (login.isLoggedIn === true) return state;
  return {
    ...state,
    login: { ...login, session: {}, login: undefined },
    register: { ...register, register: {} },
    homeregistration: { ...homeregistration, session: {} },
  };
}
