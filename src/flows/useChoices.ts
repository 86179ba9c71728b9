import { useState } from 'react';

import { unexplained, type RequestError } from '../api/RequestError';
import { useOnOpen } from '../navigation/useOnOpen';
import { isFilled, type RequestState } from '../store/reducers';
import type { Answer } from '../store/request';
import { useRequest } from '../store/useRequest';
import { useShowError } from '../store/useShowError';

/** A list that a server tells, as dropdowns take it. */
export interface Choices<Row> {
  options: readonly Row[];
  isLoading: boolean;
  reload: () => void;
  /** why there are none, where no answer has said so */
  failure?: string;
}

/** Why nobody knows what there is. */
export const listFailure = (error?: RequestError) =>
  error && error.kind !== 'nothing' ? error.message || unexplained : undefined;

/**
 * Lists what there is to choose from, anew whenever the screen opens. Until then, and when that fails, it is as it was
 * told last: `held` is the slot of a list that outlives its screen.
 */
export function useChoices<Reply extends object, Row>(
  fetch: () => Answer<Reply>,
  rowsOf: (reply: Reply) => readonly Row[] | undefined,
  held?: RequestState<Reply>,
): Choices<Row> {
  const [told, setTold] = useState(() => (held && isFilled(held.data) ? held.data : undefined));
  const listing = useRequest(fetch, { onReply: setTold, onFailure: useShowError() });
  const reload = () => listing.ask();
  useOnOpen(reload);
  return {
    options: (told && rowsOf(told)) ?? [],
    isLoading: listing.isBusy,
    reload,
    failure: listFailure(listing.error),
  };
}

/** For a form's button: whoever has filled in the rest need not start again for a list that failed. */
export function reloadMissing(...lists: Choices<unknown>[]) {
  lists
    .filter(({ options, isLoading }) => options.length === 0 && !isLoading)
    .forEach(({ reload }) => reload());
}
