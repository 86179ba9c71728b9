import { useLayoutEffect, type RefObject } from 'react';
import { View, type ViewProps } from 'react-native';

const places = new WeakMap<Element, number>();
/** rows that have come to another place since the page was last put in order */
const moved = new Set<HTMLElement>();

interface ListRowProps extends ViewProps {
  ref: RefObject<HTMLElement & View>;
  index: number;
}

/**
 * A row of a long list, which takes the place of one that has left the window. A browser reads, and Tab goes, in the
 * order of the page: so the row moves there, too.
 */
export function ListRow({ index, ref, ...row }: ListRowProps) {
  useLayoutEffect(() => {
    places.set(ref.current, index);
    moved.add(ref.current);
    queueMicrotask(putInOrder);
  }, [ref, index]);
  return <View {...row} ref={ref} />;
}

function putInOrder() {
  const placeOf = (row: Element) => places.get(row) ?? 0;
  for (const list of new Set([...moved].map((row) => row.parentElement))) {
    const rows = Array.from(list?.children ?? []).sort((one, other) => placeOf(other) - placeOf(one));
    rows.forEach((row, place) => {
      if (row instanceof HTMLElement && moved.has(row)) list?.insertBefore(row, rows[place - 1] ?? null);
    });
  }
  moved.clear();
}
