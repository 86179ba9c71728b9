import { comingSoon, featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';
import type { HotelRoutes } from './routes';

export const HotelNavigator = featureStack<HotelRoutes>(
  comingSoon({ title: 'Hotel' }, 'Hotel', 'Booking', 'Owner', 'Chat', 'History'),
);

export const hotel = on<object>({}, {});
