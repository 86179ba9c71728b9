import { comingSoon, featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';
import type { MembersRoutes } from './routes';

export const MembersNavigator = featureStack<MembersRoutes>(
  comingSoon({ title: 'Members' }, 'Members', 'Chat'),
);

export const members = on<object>({}, {});
