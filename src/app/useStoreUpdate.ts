import { useState } from 'react';

import { useOnOpen } from '../navigation/useOnOpen';
import { inAppUpdates, type StoreUpdate } from '../platform/inAppUpdates';

/** Asks the app's store for a newer version, which the member may put off. */
export function useStoreUpdate() {
  const [isStoreCheckPending, setIsStoreCheckPending] = useState(true);
  const [playstoreUpdate, setPlaystoreUpdate] = useState<StoreUpdate>();

  const onLater = () => {
    setPlaystoreUpdate(undefined);
    setIsStoreCheckPending(false);
  };

  useOnOpen(() => {
    inAppUpdates
      .check()
      .catch(() => undefined)
      .then((update) => {
        setPlaystoreUpdate(update);
        setIsStoreCheckPending(update !== undefined);
      });
  });

  return { isStoreCheckPending, playstoreUpdate, onLater };
}
