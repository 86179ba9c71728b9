import { comingSoon, featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';
import type { AirBnbRoutes } from './routes';

export const AirBnbNavigator = featureStack<AirBnbRoutes>(comingSoon({ title: 'AirBNB' }, 'AirBnb'));

export const airbnb = on<object>({}, {});
