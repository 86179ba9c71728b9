import { featureStack } from '../../components/stack/featureStack';
import type { MembersRoutes } from './routes';

export { members } from './reducer';

const title = 'Members';

export const MembersNavigator = featureStack<MembersRoutes>({
  Members: { title, screen: () => import('./components/Network') },
  Chat: { title, screen: () => import('./components/OnlineChat') },
  Chats: { headerShown: false, screen: () => import('./components/Chats') },
  NewChat: { title: 'New Message', screen: () => import('./components/NewChat') },
});
