import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const MembersNavigator = featureStack({
  Members: { title: 'Members', screen: () => import('../../components/ComingSoon') },
});

export const members = on<object>({}, {});
