import { featureStack } from '../../navigation/featureStack';
import { verificationRoutes } from '../register/verificationRoutes';

export { login } from './reducer';

export const LoginNavigator = featureStack({
  Login: { headerShown: false, screen: () => import('./components/signup/SignupProvider') },
  ForgotPassword: { headerShown: false, screen: () => import('./components/ForgotPassword') },
  ...verificationRoutes,
});
