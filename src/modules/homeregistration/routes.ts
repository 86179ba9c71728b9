import type { Plain } from '../../navigation/routes';

export interface HomeRegistrationRoutes {
  Login: Plain;
}
