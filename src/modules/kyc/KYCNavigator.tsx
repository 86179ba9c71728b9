import { featureStack } from '../../components/stack/featureStack';
import { toldScreen } from '../../components/stack/toldScreen';
import { verificationRoutes } from '../register/verificationRoutes';
import type { KYCRoutes } from './routes';

export { kyc } from './reducer';

export const KYCNavigator = featureStack<KYCRoutes>({
  Main: { headerShown: false, screen: () => import('./components/Profile') },
  Activation: { headerShown: false, screen: () => import('./components/activation/Activation') },
  ChooseID: { headerShown: false, screen: () => import('./components/activation/chooseID/ChooseID') },
  ScanFace: { headerShown: false, screen: () => import('./components/activation/scanface/ScanFace') },
  AboutSelf: { headerShown: false, screen: () => import('./components/aboutself/AboutSelf') },
  OTPVerification: { screen: () => import('./components/OTPScreen') },
  CameraScreen: { title: 'ID Scan', screen: () => import('./components/camera/CameraScreen') },
  IDSuccess: { headerShown: false, screen: () => import('./components/activation/chooseID/IDSuccess') },
  FaceScanSuccess: {
    headerShown: false,
    screen: () => import('./components/activation/scanface/ScanSuccess'),
  },
  CameraScanFace: { title: 'Face Scan', screen: () => import('./components/camerascan/CameraScanFace') },
  Processing: { headerShown: false, screen: () => import('./components/processing/Processing') },
  EmailValidation: verificationRoutes.EmailVerification,
});

/** Asks a member to verify the account first. */
export const Validation = toldScreen(() => import('./components/Validation'));
