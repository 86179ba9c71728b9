import { useRef } from 'react';

import { AppConfig, serverAddress } from '../../../../AppConfig';
import { openPaymentPage } from '../../../../flows/payment/openPaymentPage';
import type { Form } from '../../../../forms/Form';
import { showAlert } from '../../../../platform/alert';
import { useForeground } from '../../../../platform/useForeground';
import { useErrorHandler } from '../../../../store/reportError';
import { useRequest } from '../../../../store/useRequest';
import { required } from '../../../../validators';
import { isSettled, isState, standings } from '../../payments';
import type { Payable } from '../../records';
import { useActions } from '../../requests';
import type { Card } from '../../requests/bookings';
import { usePaymentState } from './usePaymentState';

/** Pays a stay by card. While a payment waits for its guest, its own page opens again: whoever authorises two has paid twice. */
export function useCardPayment(booking: Payable, card: Form<Card>) {
  const actions = useActions();
  const handleError = useErrorHandler();
  const { state, show, payments, look, lookAnew, isBusy, confirmation } = usePaymentState(booking);

  const openedAt = useRef(-Infinity);
  useForeground(() => {
    openedAt.current = -Infinity;
  });
  function open(page: string) {
    if (!isSafe(page)) return showAlert(title, 'The payment page can’t be opened.');
    openedAt.current = performance.now();
    show('waiting');
    openPaymentPage(title, page);
  }

  /** what its guest had read at the last tap: meanwhile, the page may have found out something else */
  const read = useRef(state);
  const paying = useRequest(actions.CreateCreditCardPayment, {
    // Some cards are charged without a page.
    onReply: ({ page }) => (page && !isSettled(state) ? open(page) : lookAnew()),
    onFailure(error) {
      if (isState(error.data)) {
        show(error.data);
        return lookAnew();
      }
      if (error.kind === 'unanswered') show('unknown');
      handleError(error);
    },
  });
  const registering = useRequest(actions.CreateCreditCardInfo, {
    // Who has read that nobody can tell whether it is paid decides alone.
    onReply: ({ data }) => paying.ask(booking, data.id, payments, read.current === 'unknown'),
  });
  function isFilledIn() {
    const rules = Object.entries(card.values).map(([name, value]) => [name, required(value)]);
    return card.passes(Object.fromEntries(rules));
  }

  const resuming = useRequest(look, {
    onReply(found) {
      show(found.state);
      // Its guest has yet to read what "Pay Now" does by now.
      if (found.state !== read.current || isSettled(found.state)) return;
      if (found.page) open(found.page);
      // A card that was entered since needs a tap of its own.
      else isFilledIn();
    },
  });
  const isConfirmed = state === 'confirmed';
  const isChecking = !isConfirmed && (isBusy || resuming.isBusy);
  function payNow() {
    // Nothing says how it stands by now, though keys still reach the button.
    if (isChecking) return;
    // Whoever sees the page come late has tapped again, and would get it twice.
    if (performance.now() - openedAt.current < 1500) return;
    read.current = state;
    // Whoever has entered a card wants to pay with that one.
    const isBlank = Object.values(card.values).every((value) => !value);
    if (isSettled(state) || (isBlank && payments().length > 0)) resuming.ask();
    else if (isFilledIn()) registering.ask(card.values, booking);
  }

  return {
    payNow,
    isPaying: registering.isBusy || paying.isBusy,
    isChecking,
    isConfirmed,
    /** how it stands; nothing while that is being asked for */
    text: isChecking ? undefined : standings[state].text,
    confirmation,
  };
}

const title = 'Booking Payment';

/** The sandbox alone has no certificate. */
const isSafe = (page: string) =>
  page.startsWith('https://') || (AppConfig.isSandbox && page.startsWith(`${serverAddress()}/`));
