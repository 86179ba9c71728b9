import { useParams } from '../../../../navigation/useParams';
import type { HotelRoutes } from '../../routes';
import { CreditCardPayment } from './CreditCardPayment';

/** Pays a stay that was booked before. */
export default function HistoryCreditCard() {
  const { item } = useParams<HotelRoutes['HistoryCreditCard']>();
  return item && <CreditCardPayment booking={item} />;
}
