import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';
import type { ChatThread } from './chats';

export interface MembersRoutes {
  Members: Plain;
  Chat: Plain;
  Chats: { active: ChatThread };
  NewChat: Plain;
}

export const { to, navigate } = within('MembersNavigator');
