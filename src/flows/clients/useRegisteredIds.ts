import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { Signer } from '../../api/signature';
import type { ServerActionReply } from '../../api/Request';
import type { Answer } from '../../store/request';
import { useRequest } from '../../store/useRequest';
import { useSession } from '../../store/useSession';
import type { IdOwner, RegisteredId } from './idRequests';

/**
 * Fetches the IDs that the server knows of a person, whenever the screen comes to the front, since one may have been
 * registered on the way, and whenever `key` changes. While they load, there are none.
 */
export function useRegisteredIds(
  fetch: (owner: IdOwner, member: Signer) => Answer<ServerActionReply<{ T_DATA?: RegisteredId[] }>>,
  owner: IdOwner,
  key?: unknown,
) {
  const member = useSession();
  const isFocused = useIsFocused();
  // A refusal only says that there are none.
  const fetching = useRequest(fetch, { showsRefusal: true });
  const refresh = () => fetching.ask(owner, member);

  const onFront = useEffectEvent(refresh);
  useEffect(() => {
    if (isFocused) onFront();
  }, [isFocused, key]);

  return { ids: fetching.reply?.data.T_DATA ?? [], isBusy: fetching.isBusy, refresh };
}
