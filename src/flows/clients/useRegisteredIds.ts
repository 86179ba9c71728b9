import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import type { ServerActionReply } from '../../api/Request';
import type { Answer } from '../../store/request';
import { useLastEnd } from '../../store/deeds';
import { useRequest } from '../../store/useRequest';
import type { IdOwner } from './idRequests';
import { listFailure, type Choices } from '../useChoices';

/**
 * Lists the IDs that the server knows of a person, anew whenever the screen comes to the front and whenever something has
 * ended: another one may be registered by then, though its answer was lost.
 */
export function useRegisteredIds<Id>(
  fetch: (owner: IdOwner) => Answer<ServerActionReply<{ T_DATA?: readonly Id[] }>>,
  owner: IdOwner,
): Choices<Id> {
  const lastEnd = useLastEnd();
  const isFocused = useIsFocused();
  const whose = JSON.stringify(owner);
  const [told, setTold] = useState<{ whose: string; ids: readonly Id[] }>();
  const listing = useRequest(fetch, {
    onReply: ({ data }) => setTold({ whose, ids: data.T_DATA ?? [] }),
    // The list tells it.
    showsRefusal: true,
  });
  const reload = () => listing.ask(owner);

  const onChange = useEffectEvent(reload);
  useEffect(() => {
    if (isFocused) onChange();
  }, [isFocused, lastEnd, whose]);

  const isTold = told?.whose === whose && !listing.refusal;
  return {
    options: isTold ? told.ids : [],
    isLoading: listing.isBusy,
    reload,
    failure: listFailure(listing.error),
  };
}
