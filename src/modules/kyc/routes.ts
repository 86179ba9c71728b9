import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

export interface KYCRoutes {
  Main: Plain;
  Activation: { rejected?: boolean };
  ChooseID: Plain;
  ScanFace: Plain;
  AboutSelf: Plain;
  OTPVerification: { requestType?: string; account_update?: object };
  CameraScreen: Plain;
  IDSuccess: Plain;
  FaceScanSuccess: Plain;
  CameraScanFace: Plain;
  Processing: { status?: string; remarks?: string };
  EmailValidation: Plain;
}

export const { to, navigate } = within('KYCNavigator');
