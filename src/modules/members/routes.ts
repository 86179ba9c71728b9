import type { Plain } from '../../navigation/routes';

export interface MembersRoutes {
  Members: Plain;
  Chat: Plain;
}
