import { featureStack } from '../../components/stack/featureStack';
import type { HotelRoutes } from './routes';

export { hotel } from './reducer';

export const HotelNavigator = featureStack<HotelRoutes>({
  Hotel: { headerShown: false, screen: () => import('./components/Hotel') },
  Chats: { headerShown: false, screen: () => import('./components/chat/Chats') },
  History: { title: 'Transaction History', screen: () => import('./components/payment/History') },
  CreditCard: { title: 'Booking Payment', screen: () => import('./components/payment/CreditCard') },
  HistoryCreditCard: {
    title: 'Booking Payment',
    screen: () => import('./components/payment/HistoryCreditCard'),
  },
});
