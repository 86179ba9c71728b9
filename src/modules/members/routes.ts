import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

export interface MembersRoutes {
  Members: Plain;
  Chat: Plain;
}

export const { to, navigate } = within('MembersNavigator');
