import { comingSoon, featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';
import type { InternationalRoutes } from './routes';

export const InternationalNavigator = featureStack<InternationalRoutes>(
  comingSoon(
    { title: 'International Flight' },
    'International',
    'BookFlight',
    'Markup',
    'InternationalIssueTicket',
  ),
);

export const international = on<object>({}, {});
