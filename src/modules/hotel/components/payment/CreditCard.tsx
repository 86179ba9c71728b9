import { useHeldUnread } from '../../../../navigation/useHeldUnread';
import { withParams } from '../../../../navigation/withParams';
import type { BookingPaymentParams } from '../../routes';
import { CreditCardPayment } from './CreditCardPayment';

export default withParams(CreditCard, 'params');

/** Pays a stay right after it was booked, which this page alone tells. */
function CreditCard({ tracNo = '', params }: BookingPaymentParams) {
  useHeldUnread();
  return <CreditCardPayment booking={{ ...params, transaction_no: tracNo }} />;
}
