import { featureStack } from '../../navigation/featureStack';

export { home } from './reducer';

export const HomeNavigator = featureStack({
  AllService: { headerShown: false, screen: () => import('./components/AllService') },
  DemoSearch: { headerShown: false, screen: () => import('./components/demosearch/DemoSearch') },
  SelectedSearch: { headerShown: false, screen: () => import('./components/demosearch/SelectedSearch') },
  Announcement: { title: 'Announcement', screen: () => import('./components/Announcement') },
});
