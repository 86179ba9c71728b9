import type { WizardParams } from '../../flows/registration/useStep';

export interface HomeRegistrationRoutes {
  Login: WizardParams;
}
