import { useRef, useState } from 'react';

import { AppConfig, serverAddress } from '../../../../AppConfig';
import { isSessionLost } from '../../../../api/RequestError';
import { openPaymentPage } from '../../../../flows/payment/openPaymentPage';
import type { Form } from '../../../../forms/Form';
import { useOnFront } from '../../../../navigation/useOnFront';
import { showAlert } from '../../../../platform/alert';
import { useForeground } from '../../../../platform/useForeground';
import { standingOf } from '../../../../store/deed';
import { heldNumbers, useDeed, useHeldNumbers } from '../../../../store/deeds';
import { useErrorHandler } from '../../../../store/reportError';
import { useStore, useWholeStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { required } from '../../../../validators';
import type { Payable } from '../../records';
import { useActions } from '../../requests';
import {
  cardPayment,
  isSettled,
  listedIn,
  type Card,
  type KnownPayment,
  type PaymentState,
  type StartedPayment,
} from '../../requests/bookings';

/**
 * Pays a stay by card, and confirms it. The guest authorises the payment in the browser, and nobody tells the app how
 * that ended: it asks whenever the guest is back. While a payment waits, its own page opens again, since whoever
 * authorises two has paid twice.
 */
export function useCardPayment(booking: Payable, card: Form<Card>) {
  const actions = useActions();
  const handleError = useErrorHandler();
  const store = useWholeStore();
  const { transaction_no } = booking;
  const last = useDeed(cardPayment(booking));
  const isLost = last && standingOf(last).is === 'unknown';
  const started = known(
    useStore(({ hotel }) => hotel.payments[transaction_no]),
    useHeldNumbers(cardPayment(booking)),
  );
  /** More of them may have begun by the time a card is charged, and this screen may have gone. */
  const startedByThen = () =>
    known(store.getState().hotel.payments[transaction_no], heldNumbers(cardPayment(booking)));
  const [state, setState] = useState<PaymentState['state']>();
  const openedAt = useRef(-Infinity);

  const isConfirmed = useRef(false);
  const confirming = useRequest(actions.ChangeStatus, {
    onReply() {
      isConfirmed.current = true;
      setState('confirmed');
    },
  });

  /** A stay that is paid is confirmed at once, even if its guest didn't wait for the answer. */
  async function check() {
    const checked = await actions.CheckStatusPayment(booking, started);
    // An older question may be answered last.
    if (checked?.reply?.state === 'paid' && !isConfirmed.current) confirming.ask(transaction_no, started);
    return checked;
  }
  /** What is confirmed stays so, and what is settled where a later look finds nothing out. */
  const show = (found: PaymentState['state']) =>
    setState(state === 'confirmed' || (isSettled(state) && found === 'unknown') ? state : found);
  const checkAgain = useRequest(check, {
    onReply: (found) => show(found.state),
    onFailure: (error) => (isSessionLost(error) ? handleError(error) : show('unknown')),
  });
  // Another phone may have paid what was never begun here. Nobody waits for that, and a payment begun meanwhile tells more.
  const listing = useRequest(actions.TransactionHistory, {
    onReply: ({ data }) => started.length === 0 && setState(listedIn(data, booking).state),
    onFailure: () => {},
  });
  const look = () => state !== 'confirmed' && (started.length > 0 ? checkAgain : listing).ask();
  useOnFront(look);
  useForeground(() => {
    openedAt.current = -Infinity;
    look();
  });

  function open(page: string) {
    if (!isSafe(page)) return showAlert(title, 'The payment page can’t be opened.');
    openedAt.current = performance.now();
    setState('waiting');
    openPaymentPage(title, page);
  }

  const paying = useRequest(actions.CreateCreditCardPayment, {
    // Some cards are charged without a page.
    onReply: ({ page }) => (page && !isSettled(state) ? open(page) : look()),
    onFailure(error) {
      if (isSettled(error.data)) {
        setState(error.data);
        return look();
      }
      if (error.kind === 'unanswered') setState('unknown');
      handleError(error);
    },
  });
  const registering = useRequest(actions.CreateCreditCardInfo, {
    // Who has read that nobody can tell whether it is paid decides alone.
    onReply: ({ data }) => paying.ask(booking, data.id, startedByThen, state === 'unknown'),
  });
  function pay() {
    const rules = Object.entries(card.values).map(([name, value]) => [name, required(value)]);
    if (card.passes(Object.fromEntries(rules))) registering.ask(card.values, booking);
  }

  const checkFirst = useRequest(check, {
    onReply(found) {
      show(found.state);
      // Its guest has read that this tap charges nothing, or must read first that nobody can tell whether it is paid.
      if (isSettled(state) || (found.state === 'unknown' && state !== 'unknown')) return;
      // An older page would charge once more what the lost one may have paid.
      if (found.page && !isLost) open(found.page);
      else if (!isSettled(found.state)) pay();
    },
  });

  function payNow() {
    // Whoever sees the page come late has tapped again, and would get it twice.
    if (performance.now() - openedAt.current < 1500) return;
    // Whoever has entered a card wants to pay with that one.
    const isBlank = Object.values(card.values).every((value) => !value);
    if (started.length > 0 && (isBlank || isSettled(state))) checkFirst.ask();
    else pay();
  }

  const isChecking = state !== 'confirmed' && (checkFirst.isBusy || checkAgain.isBusy || confirming.isBusy);
  return {
    payNow,
    isPaying: registering.isBusy || paying.isBusy,
    isChecking,
    /** none while it is being asked for. That others were refused says nothing of one whose answer was lost. */
    state: isChecking ? undefined : isLost && !isSettled(state) ? 'unknown' : state,
    confirmation: confirming.reply?.message,
  };
}

/** Nobody knows the pages of those that were begun in another tab. */
function known(own: readonly StartedPayment[] = [], held: readonly string[]): KnownPayment[] {
  const elsewhere = held.filter((number) => own.every(({ id }) => number !== String(id)));
  return [...elsewhere.map((id) => ({ id, isElsewhere: true })), ...own];
}

const title = 'Booking Payment';

/** The sandbox alone has no certificate. */
const isSafe = (page: string) =>
  page.startsWith('https://') || (AppConfig.isSandbox && page.startsWith(`${serverAddress()}/`));
