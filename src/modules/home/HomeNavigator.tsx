import { featureStack } from '../../components/stack/featureStack';
import type { HomeRoutes } from './routes';

export { home } from './reducer';

export const HomeNavigator = featureStack<HomeRoutes>({
  AllService: { headerShown: false, screen: () => import('./components/AllService') },
  DemoSearch: { headerShown: false, screen: () => import('./components/demosearch/DemoSearch') },
  SelectedSearch: { headerShown: false, screen: () => import('./components/demosearch/SelectedSearch') },
  Announcement: { title: 'Announcement', screen: () => import('./components/Announcement') },
});
