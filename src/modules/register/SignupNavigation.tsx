import { featureStack } from '../../components/stack/featureStack';
import type { SignupRoutes } from './routes';
import { verificationRoutes } from './verificationRoutes';

export { register } from './reducer';

export const SignupNavigation = featureStack<SignupRoutes>({
  Register: { headerShown: false, screen: () => import('./components/Register') },
  ...verificationRoutes,
});
