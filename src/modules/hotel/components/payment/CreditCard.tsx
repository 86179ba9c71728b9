import { useParams } from '../../../../navigation/useParams';
import type { BookingPaymentParams } from '../../routes';
import { CreditCardPayment } from './CreditCardPayment';

/** Pays a stay right after it was booked. */
export default function CreditCard() {
  const { tracNo = '', params } = useParams<BookingPaymentParams>();
  return params && <CreditCardPayment booking={{ ...params, transaction_no: tracNo }} />;
}
