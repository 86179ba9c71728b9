import { comingSoon, featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';
import type { DomesticRoutes } from './routes';

export const DomesticNavigator = featureStack<DomesticRoutes>(
  comingSoon({ title: 'Domestic Flight' }, 'Domestic', 'SearchFlight', 'Markup', 'DomesticIssueTicket'),
);

export const domestic = on<object>({}, {});
