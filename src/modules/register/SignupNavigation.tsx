import { featureStack } from '../../navigation/featureStack';
import { verificationRoutes } from './verificationRoutes';

export { register } from './reducer';

export const SignupNavigation = featureStack({
  Register: { headerShown: false, screen: () => import('../../components/ComingSoon') },
  ...verificationRoutes,
});
