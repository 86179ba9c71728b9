import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isSessionLost } from '../../../../api/RequestError';
import { isTyping } from '../../../../forms/typing';
import { useOnFront } from '../../../../navigation/useOnFront';
import { isBehind } from '../../../../platform/isBehind';
import { useForeground } from '../../../../platform/useForeground';
import { useHeldPage } from '../../../../store/deeds';
import { useErrorHandler } from '../../../../store/reportError';
import { useWholeStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { cardPayment, isSettled, paymentsFor, standings, type PaymentState } from '../../payments';
import type { Payable } from '../../records';
import { useActions } from '../../requests';

/**
 * Finds out how a stay stands with its card payments, and confirms it once it is paid. Nobody tells the app: it looks whenever
 * the guest is back, and again until the bank is through.
 */
export function usePaymentState(booking: Payable) {
  const actions = useActions();
  const handleError = useErrorHandler();
  const store = useWholeStore();
  /** One more may have begun by the time they are asked about, and this screen may have gone. */
  const payments = () => paymentsFor(booking, store.getState().hotel.payments[booking.transaction_no]);

  const [state, setState] = useState<PaymentState['state']>('unpaid');
  /** What is confirmed stays so, and what is settled where a later look finds nothing out. */
  const show = (found: PaymentState['state']) =>
    setState((last) => (last === 'confirmed' || (isSettled(last) && found === 'unknown') ? last : found));

  /** The newest look that was answered: what is answered after it, but was asked before, counts no more. */
  const newest = useRef(0);
  const looks = useRef(0);
  const confirming = useRequest(actions.ChangeStatus, {
    onReply() {
      newest.current = Infinity;
      show('confirmed');
    },
  });
  /** A stay that is paid is confirmed at once, even if its guest doesn't wait for the answer. */
  async function look() {
    const turn = ++looks.current;
    const looked = await actions.CheckStatusPayment(booking, payments);
    if (!looked?.reply) return looked;
    if (turn < newest.current) return undefined;
    newest.current = turn;
    const { state: found, id } = looked.reply;
    if (found === 'paid' && id !== undefined) confirming.ask(booking, id);
    return looked;
  }

  const looking = useRequest(look, {
    onReply: (found) => show(found.state),
    onFailure: (error) => (isSessionLost(error) ? handleError(error) : show('unknown')),
  });
  // Nobody waits for these, nor needs to hear that they found nothing out.
  const watching = useRequest(look, {
    onReply: (found) => found.state !== 'unknown' && show(found.state),
    onFailure: (error) => isSessionLost(error) && handleError(error),
  });

  const [returns, setReturns] = useState(0);
  function lookAnew() {
    setReturns((count) => count + 1);
    // Another phone may have paid what was never begun here.
    (payments().length > 0 ? looking : watching).ask();
  }
  useOnFront(lookAnew);
  useForeground(lookAnew);

  useHeldPage(cardPayment(booking));
  const isAwaited = useIsFocused() && standings[state].isOpen;
  const watch = useEffectEvent(() => !isTyping() && !isBehind() && !watching.isBusy && watching.ask());
  useEffect(() => {
    if (!isAwaited) return;
    // Its guest waits for an answer now, but may also leave the page open over night.
    let pause = 4000;
    let timer = setTimeout(again, pause);
    function again() {
      watch();
      pause = Math.min(pause * 1.1, 30_000);
      timer = setTimeout(again, pause);
    }
    return () => clearTimeout(timer);
  }, [isAwaited, returns]);

  return {
    state,
    show,
    payments,
    look,
    lookAnew,
    /** Its guest waits for the answer. */
    isBusy: looking.isBusy || confirming.isBusy,
    /** what the network has said to it */
    confirmation: confirming.reply?.message,
  };
}
