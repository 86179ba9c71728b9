import { featureStack } from '../../components/stack/featureStack';
import { verificationRoutes } from '../register/verificationRoutes';
import type { LoginRoutes } from './routes';

export { login } from './reducer';

export const LoginNavigator = featureStack<LoginRoutes>({
  Login: { headerShown: false, screen: () => import('./components/signup/SignUp') },
  ForgotPassword: { headerShown: false, screen: () => import('./components/ForgotPassword') },
  ...verificationRoutes,
});
