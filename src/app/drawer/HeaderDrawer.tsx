import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import Animated, { useAnimatedStyle } from '../../components/animation/animated';
import { useDrawerProgress } from '../../components/animation/drawerProgress';
import { centred, inRow } from '../../components/boxes';
import { Colors } from '../../components/Colors';
import { ImgResource } from '../../components/ImgResource';
import { useBarHeight } from '../../navigation/useBarHeight';
import { Pressable } from '../../platform/Pressable';
import type { DrawerNavigation } from './Drawer';

export function HeaderDrawer({ navigation }: { navigation: DrawerNavigation }) {
  const progress = useDrawerProgress();
  const barHeight = useBarHeight();
  const { top } = useSafeAreaInsets();
  const logo = useAnimatedStyle(() => ({ transform: [{ translateY: -100 * (1 - progress.get()) }] }));

  return (
    <View style={[styles.header, { height: barHeight + top, paddingTop: top }]}>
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
  header: { ...inRow, justifyContent: 'center', paddingHorizontal: 56 },
  back: { position: 'absolute', left: 8, bottom: 0, width: 48, height: 56, ...centred },
  logo: { width: 200, height: 70, flexShrink: 1 },
});
