import { useRef, useState } from 'react';

import { AppConfig, serverAddress } from '../../../../AppConfig';
import { isSessionLost } from '../../../../api/RequestError';
import { openPaymentPage } from '../../../../flows/payment/openPaymentPage';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { showAlert } from '../../../../platform/alert';
import { useForeground } from '../../../../platform/useForeground';
import { standingOf } from '../../../../store/deed';
import { useDeed, useHeldNumbers } from '../../../../store/deeds';
import { isRefusal, useErrorHandler } from '../../../../store/reportError';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import type { Payable } from '../../records';
import { useActions } from '../../requests';
import {
  cardPayment,
  type Card,
  type ConfirmedStay,
  type PaymentState,
  type StartedPayment,
} from '../../requests/bookings';

interface CardPayment {
  booking: Payable;
  /** Gives the card, if it is filled in. */
  readCard: () => Card | undefined;
}

/**
 * Pays a stay by card, and confirms it. The guest authorises the payment in the browser, and nobody tells the app how
 * that ended: it asks whenever the guest is back. While a payment waits, its own page opens again, since whoever
 * authorises two has paid twice.
 */
export function useCardPayment({ booking, readCard }: CardPayment) {
  const actions = useActions();
  const handleError = useErrorHandler();
  const { transaction_no } = booking;
  const last = useDeed(cardPayment(booking));
  const isLost = last && standingOf(last).is === 'unknown';
  const own = useStore(({ hotel }) => hotel.payments[transaction_no]) ?? [];
  // Nobody knows the pages of those that were begun in another tab.
  const elsewhere = useHeldNumbers(cardPayment(booking))
    .filter((held) => own.every(({ id }) => held !== String(id)))
    .map((id) => ({ id }));
  const started = [...elsewhere, ...own];
  const [confirmation, setConfirmation] = useState<ConfirmedStay>();
  const [lastState, setLastState] = useState<PaymentState['state'] | 'unknown'>();
  const openedAt = useRef(-Infinity);

  function open(page?: string) {
    if (!page)
      return showAlert(title, 'Your card payment is still being processed. Please look again later.');
    if (!isSafe(page)) return showAlert(title, 'The payment page can’t be opened.');
    openedAt.current = performance.now();
    setLastState('waiting');
    openPaymentPage(title, page);
  }

  const confirming = useRequest(actions.ChangeStatus, { onReply: setConfirmation });

  /** That others were refused says nothing of one whose answer was lost. Without its page, none can be authorised here. */
  function showState({ state, page }: PaymentState) {
    const isUnknown = (state === 'refused' && isLost) || (state === 'waiting' && !page);
    setLastState(isUnknown ? 'unknown' : state);
  }

  /** A stay that is paid is confirmed at once, even if its guest didn't wait for the answer. */
  async function check(payments: readonly StartedPayment[]) {
    const checked = await actions.CheckStatusPayment(payments);
    if (checked?.reply?.state === 'paid') confirming.ask(transaction_no, payments);
    return checked;
  }
  const checkAgain = useRequest(check, {
    onReply: showState,
    onFailure: (error) => (isSessionLost(error) ? handleError(error) : setLastState('unknown')),
  });
  const look = (payments: readonly StartedPayment[]) =>
    payments.length > 0 && !confirmation && checkAgain.ask(payments);
  useOnOpen(() => look(started));
  useForeground(() => {
    openedAt.current = -Infinity;
    look(started);
  });

  const paying = useRequest(actions.CreateCreditCardPayment, {
    // Some cards are charged without a page.
    onReply: (payment) => (payment.page ? open(payment.page) : look([payment])),
    onUnclear: () => setLastState('unknown'),
  });
  const registering = useRequest(actions.CreateCreditCardInfo, {
    onReply: ({ data }) => paying.ask(booking, data.id),
  });
  function pay() {
    const card = readCard();
    if (card) registering.ask(card, booking);
  }

  function offerToPayAgain() {
    const message =
      'We could not find out whether your last card payment went through. ' +
      'Please make sure that your card was not charged before you pay again.';
    showAlert(title, message, [{ text: 'Pay again', onPress: pay }, { text: 'Close' }]);
  }

  const checkFirst = useRequest(check, {
    onReply(found) {
      showState(found);
      if (found.state === 'refused') pay();
      if (found.state !== 'waiting') return;
      if (!found.page && elsewhere.length > 0) offerToPayAgain();
      else open(found.page);
    },
    onFailure: (error) => (isRefusal(error) ? offerToPayAgain() : handleError(error)),
  });

  function payNow() {
    // Whoever sees the page come late has tapped again, and would get it twice.
    if (performance.now() - openedAt.current < 1500) return;
    if (started.length > 0) checkFirst.ask(started);
    else pay();
  }

  const isChecking = checkFirst.isBusy || checkAgain.isBusy || confirming.isBusy;
  return {
    payNow,
    isPaying: registering.isBusy || paying.isBusy,
    isChecking,
    /** none while it is being asked for, nor once the stay is confirmed */
    lastState: isChecking || confirmation ? undefined : lastState,
    confirmation,
  };
}

const title = 'Booking Payment';

/** The sandbox alone has no certificate. */
const isSafe = (page: string) =>
  page.startsWith('https://') || (AppConfig.isSandbox && page.startsWith(`${serverAddress()}/`));
