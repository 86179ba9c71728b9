import type { Answer } from '../../store/request';
import type { Reactions } from '../../store/useRequest';
import { useOtpGate, type CodeRequests } from './useOtpGate';
import { useQuote } from './useQuote';

interface QuotedSummary<Args extends unknown[], Quote>
  extends CodeRequests, Pick<Reactions<Quote>, 'onFailure' | 'showsRefusal'> {
  /** Asks the server what the form will cost. */
  quote: (...args: Args) => Answer<Quote>;
  /** Opens the summary, which shows the quote and sends exactly that. */
  open: (quote: Quote) => void;
}

/**
 * The way from a form to its summary: the server's quote, then the code gate.
 *
 *     const way = useQuotedSummary({ ...actions, quote: actions.rates, open });
 *     <Button label="Next" isLoad={way.isBusy} onPress={() => way.ask(order)} />
 *     <TransactionOTP {...way.dialog} />
 */
export function useQuotedSummary<Args extends unknown[], Quote>({
  quote,
  open,
  onFailure,
  showsRefusal,
  ...codes
}: QuotedSummary<Args, Quote>) {
  const gate = useOtpGate(codes);
  const asking = useQuote(quote, (quoted) => gate.enter(() => open(quoted)), { onFailure, showsRefusal });
  return {
    ask: asking.ask,
    isBusy: asking.isBusy || gate.isBusy,
    refusal: asking.refusal,
    /** Calls off what leads to the summary. */
    cancel() {
      asking.cancel();
      gate.dialog.onClose();
    },
    dialog: gate.dialog,
  };
}
