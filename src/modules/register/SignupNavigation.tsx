import { featureStack } from '../../navigation/featureStack';

export { register } from './reducer';

export const SignupNavigation = featureStack({
  Register: { headerShown: false, screen: () => import('../../components/ComingSoon') },
});
