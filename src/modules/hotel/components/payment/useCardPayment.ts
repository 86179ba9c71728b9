import { useState } from 'react';

import { AppConfig, serverAddress } from '../../../../api/AppConfig';
import { openPaymentPage } from '../../../../flows/payment/openPaymentPage';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { showAlert } from '../../../../platform/alert';
import { useForeground } from '../../../../platform/useForeground';
import { useStore } from '../../../../store/store';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
import type { Card, Payable } from '../../requests/bookings';

interface CardPayment {
  booking: Payable;
  /** The booking is an older one: a payment that wasn't authorised has ended, and the guest starts again. */
  isLate?: boolean;
  /** Gives the card, if it is filled in. */
  readCard: () => Card | undefined;
}

/**
 * Pays a stay by card, and confirms it. The guest authorises the payment in the browser, and nobody tells the app how
 * that ended: it asks when the guest is back. Before another payment, those that were started are asked for: whoever
 * has paid must not pay again.
 */
export function useCardPayment({ booking, isLate, readCard }: CardPayment) {
  const actions = useActions();
  const { transaction_no } = booking;
  const started = useStore(({ hotel }) => hotel.payments[transaction_no]);
  const [isAwaited, setIsAwaited] = useState(false);

  const confirming = useRequest(actions.ChangeStatus);
  const paying = useRequest(actions.CreateCreditCardPayment, {
    onReply: ({ actions: [next] }) => {
      if (!next || !isSafe(next.url))
        return showAlert('Booking Payment', 'The payment page can’t be opened.');
      setIsAwaited(true);
      openPaymentPage('Booking Payment', next.url);
    },
  });
  const registering = useRequest(actions.CreateCreditCardInfo, {
    onReply: ({ data }) => paying.ask(booking, data.id),
  });
  const pay = () => {
    const card = readCard();
    if (card) registering.ask(card, booking);
  };

  const checkFirst = useRequest(actions.CheckStatusPayment, {
    onReply: ({ isPaid }) => (isPaid ? confirming.ask(transaction_no) : pay()),
  });
  const checkAgain = useRequest(actions.CheckStatusPayment, {
    onReply: ({ isPaid }) => {
      if (isPaid) confirming.ask(transaction_no);
      else if (isLate) setIsAwaited(false);
    },
  });
  const look = () => started && checkAgain.ask(started);
  useOnOpen(look);
  useForeground(() => isAwaited && look());

  return {
    payNow: () => (started ? checkFirst.ask(started) : pay()),
    isPaying: registering.isBusy || paying.isBusy,
    isChecking: checkFirst.isBusy || checkAgain.isBusy || confirming.isBusy,
    isUnauthorised: checkAgain.reply?.isPaid === false,
    confirmation: confirming.reply,
  };
}

/** The sandbox alone has no certificate. */
const isSafe = (page: string) =>
  page.startsWith('https://') || (AppConfig.isSandbox && page.startsWith(`${serverAddress()}/`));
