import { withParams } from '../../../../navigation/withParams';
import type { HotelRoutes } from '../../routes';
import { CreditCardPayment } from './CreditCardPayment';

/** Pays a stay that was booked before. */
export default withParams(
  ({ item }: HotelRoutes['HistoryCreditCard']) => <CreditCardPayment booking={item} />,
  'item',
);
