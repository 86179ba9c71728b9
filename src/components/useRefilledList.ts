import { useEffect, useState } from 'react';

const pause = 400;
const none: never[] = [];

/**
 * Gives a list anew 400 ms after it was replaced, so that the member sees that it is a new one; meanwhile
 * there is no list.
 */
export function useRefilledList<Row>(given?: readonly Row[] | null): readonly Row[] | undefined {
  const list = given ?? none;
  const [shown, setShown] = useState<readonly Row[]>();
  useEffect(() => {
    const timer = setTimeout(() => setShown(list), pause);
    return () => clearTimeout(timer);
  }, [list]);
  return shown === list ? list : undefined;
}
