import { useKept } from './useKept';

/** When a page was opened first: it may have come back since. */
export function useOpenedAt() {
  const [openedAt] = useKept('openedAt', new Date());
  return openedAt;
}
