import { featureStack } from '../../navigation/featureStack';

export { login } from './reducer';

export const LoginNavigator = featureStack({
  Login: { headerShown: false, screen: () => import('../../components/ComingSoon') },
});
