import type { Store } from '@reduxjs/toolkit';
import { useSelector, useStore as useReduxStore } from 'react-redux';

/** What the store holds: the app's `rootReducer` says it, which knows all features. */
export interface RootState {}

/** Reads the state that more than one screen shares. */
export const useStore = useSelector.withTypes<RootState>();

/** Gives the store itself, for what is read when the screen may have gone. */
export const useWholeStore = useReduxStore.withTypes<Store<RootState>>();
