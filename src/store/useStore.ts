import { useSelector } from 'react-redux';

/** What the store holds: the app's `rootReducer` says it, which knows all features. */
export interface RootState {}

/** Reads the state that more than one screen shares. */
export const useStore = useSelector.withTypes<RootState>();
