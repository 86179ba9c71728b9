import Animated, { useAnimatedStyle } from '../../components/animation/animated';
import { useDrawerProgress } from '../../components/animation/drawerProgress';
import type { DrawerNavigation } from './Drawer';
import { DrawerMenuItem } from './DrawerMenuItem';

interface DrawerMenuListProps {
  navigation: DrawerNavigation;
  /** the items' labels */
  data: string[];
}

export function DrawerMenuList({ navigation, data }: DrawerMenuListProps) {
  const progress = useDrawerProgress();
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: -100 * (1 - progress.get()) }] }));
  return (
    <Animated.View style={slide}>
      {data.map((item) => (
        <DrawerMenuItem key={item} item={item} navigation={navigation} />
      ))}
    </Animated.View>
  );
}
