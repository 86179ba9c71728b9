import { useEffect, useState } from 'react';

const pause = 400;
const none: never[] = [];

/**
 * Gives a list anew 400 ms after it was replaced, so that the member sees that it is a new one; meanwhile
 * there is no list. So it is when another tab shows its part of the same list.
 */
export function useRefilledList<Row>(
  given?: readonly Row[] | null,
  tab?: string | number,
): readonly Row[] | undefined {
  const list = given ?? none;
  const [shown, setShown] = useState<{ list: readonly Row[]; tab?: string | number }>();
  useEffect(() => {
    const timer = setTimeout(() => setShown({ list, tab }), pause);
    return () => clearTimeout(timer);
  }, [list, tab]);
  return shown?.list === list && shown.tab === tab ? list : undefined;
}
