import { featureStack } from '../../navigation/featureStack';
import { verificationRoutes } from './verificationRoutes';
import type { SignupRoutes } from './routes';

export { register } from './reducer';

export const SignupNavigation = featureStack<SignupRoutes>({
  Register: { headerShown: false, screen: () => import('./components/Register') },
  ...verificationRoutes,
});
