import { useId, useLayoutEffect, useSyncExternalStore } from 'react';

import { Watched } from '../../Watched';

class OpenCards extends Watched {
  /** from the lowest to the uppermost */
  ids: readonly string[] = [];

  change(ids: readonly string[]) {
    this.ids = ids;
    this.changed();
  }
}

const cards = new OpenCards();

/** Where a dialog lies over another, the page is darkened once, and one card is seen. */
export function useCardOrder() {
  const id = useId();
  const ids = useSyncExternalStore(cards.watch, () => cards.ids);
  useLayoutEffect(() => {
    cards.change([...cards.ids, id]);
    return () => cards.change(cards.ids.filter((other) => other !== id));
  }, [id]);
  const place = ids.indexOf(id);
  return { isLowest: place === 0, isCovered: place >= 0 && place < ids.length - 1 };
}
