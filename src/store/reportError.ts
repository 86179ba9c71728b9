import type { Dispatch } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';

import type { FieldError, RequestError } from '../api/RequestError';
import { showAlert } from '../platform/alert';
import { LOGOUT } from './reducers';

/** A failed request, or whatever else a feature kept as its error. */
export type Reportable = (RequestError & { Error?: unknown; error?: unknown }) | FieldError[] | string;

/** Gives a screen the one way to show a failure to the member. */
export function useErrorHandler() {
  const dispatch = useDispatch();
  return (error?: Reportable) => reportError(error, dispatch);
}

export function reportError(error: Reportable | undefined, dispatch: Dispatch) {
  if (error === undefined) return showAlert('Error', JSON.stringify('Unknown failure'));
  const code = typeof error === 'object' && 'code' in error ? error.code : undefined;
  if (code === 411) return; // the feature asks for the missing verification itself
  if (code === 'E_UNAUTHORIZED' || code === 410) {
    const logout = { text: 'Okay', onPress: () => dispatch({ type: LOGOUT }) };
    const message = 'Session is no longer valid, please log out and log in again.';
    return showAlert('Invalid Session', message, [logout], { cancelable: false });
  }
  showAlert('Error!', JSON.stringify(messageOf(error)));
}

function messageOf(error: Reportable): unknown {
  if (typeof error === 'string') return error;
  if (Array.isArray(error)) return `${error[0]?.param ?? ''} ${error[0]?.msg ?? ''}`;
  return error.message || error.Error || error.error || error;
}
