import type { Dispatch } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';

import { isSessionLost, unexplained, type FieldError, type RequestError } from '../api/RequestError';
import { NavigationService } from '../navigation/NavigationService';
import { holdAlert, showAlert } from '../platform/alert';
import { isFilled, LOGOUT } from './reducers';
import { isOutcomeUnknown } from './unknownOutcome';

/** A failed request, or whatever else a feature kept as its error. */
export type Reportable = (RequestError & { Error?: unknown; error?: unknown }) | FieldError[] | string;

/** Gives a screen the one way to show a failure to the member. */
export function useErrorHandler() {
  const dispatch = useDispatch();
  return (error?: Reportable, about?: string) => reportError(error, dispatch, about);
}

/** Whether the server understood and said no: the rest, such as a lost session or network, says nothing of the request. */
export const isRefusal = (error: RequestError) => error.kind !== 'unanswered' && !isSessionLost(error);

/** With `about`, the failure is of something else than what the member is at. */
export function reportError(error: Reportable | undefined, dispatch: Dispatch, about?: string) {
  if (error === undefined) return showAlert('Error', JSON.stringify('Unknown failure'));
  const failure = typeof error === 'object' && !Array.isArray(error) ? error : {};
  if (failure.kind === 'notActivated') return; // the sign-in asks for it by itself
  if (isSessionLost(failure)) {
    const onPress = () => {
      dispatch({ type: LOGOUT });
      // A session can be lost before its sign-in is complete: then the logout alone changes no screen.
      NavigationService.startOver();
    };
    const message = 'Session is no longer valid, please log out and log in again.';
    return showAlert('Invalid Session', message, [{ text: 'Okay', onPress }], { cancelable: false });
  }
  // It is told as a deed of unknown end, until it was read.
  if (isOutcomeUnknown(failure)) return;
  const message = JSON.stringify(messageOf(error));
  tellRefusal(failure, 'Error!', about ? `${about}\n\n${message}` : message);
}

/** Only a button closes what must be read. */
export const tellRefusal = ({ isForGood }: RequestError, title: string, message: string) =>
  isForGood ? holdAlert(title, message) : showAlert(title, message);

function messageOf(error: Reportable): unknown {
  if (typeof error === 'string') return error || unexplained;
  if (Array.isArray(error)) return [error[0]?.param, error[0]?.msg].filter(Boolean).join(' ') || unexplained;
  const message = error.message || error.Error || error.error || error;
  return isFilled(message) ? message : unexplained;
}
