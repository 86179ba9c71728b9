import { useEffect, useEffectEvent } from 'react';

import { useStore } from '../../../../store/useStore';
import { useSession } from '../../../../store/useSession';
import { useActions } from '../../requests';

/** All that the member has written and received, read anew every so many milliseconds while the screen is open. */
export function useMessages(pause: number) {
  const actions = useActions();
  const { regcode } = useSession();
  const read = useEffectEvent(() => actions.GetMessages(regcode));
  useEffect(() => {
    read();
    const timer = setInterval(() => read(), pause);
    return () => clearInterval(timer);
  }, [pause]);

  const { data, error } = useStore(({ hotel }) => hotel.Messages);
  return { messages: data.data, failure: data.data ? undefined : error.message };
}
