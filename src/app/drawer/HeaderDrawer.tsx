import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import Animated, {
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from '../../components/animation/animated';
import { Colors } from '../../components/Colors';
import { ImgResource } from '../../components/ImgResource';
import { Pressable } from '../../platform/Pressable';
import type { DrawerNavigation } from './Drawer';

interface HeaderDrawerProps {
  progress: Readonly<SharedValue<number>>;
  navigation: DrawerNavigation;
}

export function HeaderDrawer({ progress, navigation }: HeaderDrawerProps) {
  const window = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const logo = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(progress.get(), [0, 1], [-100, 0], 'clamp') }],
  }));

  return (
    <View style={[styles.header, { height: getDefaultHeaderHeight(window, false, top), paddingTop: top }]}>
      <Pressable
        role="button"
        aria-label="Close menu"
        style={styles.back}
        onPress={() => navigation.closeDrawer()}
      >
        <MaterialIcons name="arrow-back" size={30} color={Colors.black} />
      </Pressable>
      <Animated.Image source={ImgResource.get('solvano')} style={[styles.logo, logo]} resizeMode="contain" />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 56 },
  back: {
    position: 'absolute',
    left: 8,
    bottom: 0,
    width: 48,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
  },
  logo: { width: 200, height: 70, flexShrink: 1 },
});
