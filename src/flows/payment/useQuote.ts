import { useOnCovered } from '../../navigation/useOnCovered';
import type { Answer } from '../../store/request';
import { useRequest, type Reactions } from '../../store/useRequest';

/**
 * Asks the server what a form will cost, and opens its summary. Whoever is led away meanwhile, as by a late receipt, has
 * to ask again: nothing opens by itself.
 */
export function useQuote<Args extends unknown[], Quote>(
  quote: (...args: Args) => Answer<Quote>,
  open: (quote: Quote) => void,
  reactions?: Pick<Reactions<Quote>, 'onFailure' | 'showsRefusal'>,
) {
  const asking = useRequest(quote, { ...reactions, onReply: open });
  useOnCovered(asking.cancel);
  return asking;
}
