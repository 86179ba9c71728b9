import { useHeldUnread } from '../../../../navigation/useHeldUnread';
import { useParams } from '../../../../navigation/useParams';
import type { BookingPaymentParams } from '../../routes';
import { CreditCardPayment } from './CreditCardPayment';

/** Pays a stay right after it was booked, which this page alone tells. */
export default function CreditCard() {
  useHeldUnread();
  const { tracNo = '', params } = useParams<BookingPaymentParams>();
  return params && <CreditCardPayment booking={{ ...params, transaction_no: tracNo }} />;
}
