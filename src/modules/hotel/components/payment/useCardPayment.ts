import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { AppConfig, serverAddress } from '../../../../AppConfig';
import { isSessionLost } from '../../../../api/RequestError';
import { openPaymentPage } from '../../../../flows/payment/openPaymentPage';
import type { Form } from '../../../../forms/Form';
import { isTyping } from '../../../../forms/typing';
import { useOnFront } from '../../../../navigation/useOnFront';
import { showAlert } from '../../../../platform/alert';
import { isBehind } from '../../../../platform/isBehind';
import { useForeground } from '../../../../platform/useForeground';
import { useHeldPage } from '../../../../store/deeds';
import { useErrorHandler } from '../../../../store/reportError';
import { useWholeStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { required } from '../../../../validators';
import { cardPayment, isSettled, isState, paymentsFor, standings, type PaymentState } from '../../payments';
import type { Payable } from '../../records';
import { useActions } from '../../requests';
import type { Card } from '../../requests/bookings';

/**
 * Pays a stay by card, and confirms it. The guest authorises the payment in the browser, and nobody tells the app how that
 * ended: it looks whenever the guest is back, and again until the bank is through.
 */
export function useCardPayment(booking: Payable, card: Form<Card>) {
  const actions = useActions();
  const handleError = useErrorHandler();
  const store = useWholeStore();
  /** One more may have begun by the time they are asked about, and this screen may have gone. */
  const payments = () => paymentsFor(booking, store.getState().hotel.payments[booking.transaction_no]);
  const [state, setState] = useState<PaymentState['state']>('unpaid');
  /** What is confirmed stays so, and what is settled where a later look finds nothing out. */
  const show = (found: PaymentState['state']) =>
    setState((last) => (last === 'confirmed' || (isSettled(last) && found === 'unknown') ? last : found));

  const openedAt = useRef(-Infinity);
  const isConfirmed = useRef(false);
  const confirming = useRequest(actions.ChangeStatus, {
    onReply() {
      isConfirmed.current = true;
      show('confirmed');
    },
  });

  /** A stay that is paid is confirmed at once, even if its guest doesn't wait for the answer. */
  async function look() {
    const looked = await actions.CheckStatusPayment(booking, payments);
    const { state: found, id } = looked?.reply ?? {};
    // An older question may be answered last.
    if (found === 'paid' && id !== undefined && !isConfirmed.current) confirming.ask(booking, id);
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
  function lookAnew() {
    // An older question must not be answered last.
    watching.cancel();
    // Another phone may have paid what was never begun here.
    (payments().length > 0 ? looking : watching).ask();
  }
  useOnFront(lookAnew);
  useForeground(() => {
    openedAt.current = -Infinity;
    lookAnew();
  });

  function open(page: string) {
    if (!isSafe(page)) return showAlert(title, 'The payment page can’t be opened.');
    openedAt.current = performance.now();
    show('waiting');
    openPaymentPage(title, page);
  }

  const paying = useRequest(actions.CreateCreditCardPayment, {
    // Some cards are charged without a page.
    onReply: ({ page }) => (page && !isSettled(state) ? open(page) : looking.ask()),
    onFailure(error) {
      if (isState(error.data)) {
        show(error.data);
        return looking.ask();
      }
      if (error.kind === 'unanswered') show('unknown');
      handleError(error);
    },
  });
  const registering = useRequest(actions.CreateCreditCardInfo, {
    // Who has read that nobody can tell whether it is paid decides alone.
    onReply: ({ data }) => paying.ask(booking, data.id, payments, state === 'unknown'),
  });
  function pay() {
    const rules = Object.entries(card.values).map(([name, value]) => [name, required(value)]);
    if (card.passes(Object.fromEntries(rules))) registering.ask(card.values, booking);
  }

  const resuming = useRequest(look, {
    onReply(found) {
      show(found.state);
      // Its guest has yet to read what "Pay Now" does by now.
      if (found.state !== state || isSettled(state)) return;
      if (found.page) open(found.page);
      else pay();
    },
  });
  function payNow() {
    // Whoever sees the page come late has tapped again, and would get it twice.
    if (performance.now() - openedAt.current < 1500) return;
    // Whoever has entered a card wants to pay with that one.
    const isBlank = Object.values(card.values).every((value) => !value);
    if (!isSettled(state) && (!isBlank || payments().length === 0)) return pay();
    watching.cancel();
    resuming.ask();
  }

  const isChecking = state !== 'confirmed' && [looking, resuming, confirming].some(({ isBusy }) => isBusy);

  const hasHeld = useHeldPage(cardPayment(booking));
  const isAwaited = useIsFocused() && hasHeld && standings[state].isOpen && !isChecking;
  const watch = useEffectEvent(() => !isTyping() && !isBehind() && !watching.isBusy && watching.ask());
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setInterval(watch, 4000);
    return () => clearInterval(timer);
  }, [isAwaited]);

  return {
    payNow,
    isPaying: registering.isBusy || paying.isBusy,
    isChecking,
    isConfirmed: state === 'confirmed',
    /** how it stands; nothing while that is being asked for */
    text: isChecking ? undefined : standings[state].text,
    confirmation: confirming.reply?.message,
  };
}

const title = 'Booking Payment';

/** The sandbox alone has no certificate. */
const isSafe = (page: string) =>
  page.startsWith('https://') || (AppConfig.isSandbox && page.startsWith(`${serverAddress()}/`));
