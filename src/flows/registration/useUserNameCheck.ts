import type { Answer } from '../../store/request';
import { useRequest } from '../../store/useRequest';
import { useShowError } from '../../store/useShowError';
import type { Registration } from './registration';

/** Asks whether the typed user name is free. The server's words against it are told as they stand. */
export function useUserNameCheck(check: (typed: Registration) => Answer<unknown>, onFree: () => void) {
  return useRequest(check, { onReply: onFree, onFailure: useShowError('Error!') });
}
