import Animated, {
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from '../../components/animation/animated';
import type { DrawerNavigation } from './Drawer';
import { DrawerMenuItem } from './DrawerMenuItem';

interface DrawerMenuListProps {
  navigation: DrawerNavigation;
  progress: Readonly<SharedValue<number>>;
  /** the items' labels */
  data: string[];
}

export function DrawerMenuList({ navigation, progress, data }: DrawerMenuListProps) {
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.get(), [0, 1], [-100, 0], 'clamp') }],
  }));
  return (
    <Animated.View style={slide}>
      {data.map((item) => (
        <DrawerMenuItem key={item} item={item} navigation={navigation} />
      ))}
    </Animated.View>
  );
}
