import type { WizardParams } from '../../flows/registration/useStep';
import { within } from '../../navigation/within';

export interface HomeRegistrationRoutes {
  Login: WizardParams;
}

export const { to } = within('HomeRegistrationNavigator');
