import { StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import Animated, { useAnimatedStyle } from '../../components/animation/animated';
import { useDrawerProgress } from '../../components/animation/drawerProgress';
import { inRow } from '../../components/boxes';
import { Colors } from '../../components/Colors';
import { Medium, Regular } from '../../components/letters';
import { Picture } from '../../components/Picture';
import { useActions } from '../../modules/home/requests';
import { Pressable } from '../../platform/Pressable';
import { versionLine } from '../versionLine';

export function Logout() {
  const { logout } = useActions();
  const progress = useDrawerProgress();
  const { bottom } = useSafeAreaInsets();
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: 100 * (1 - progress.get()) }] }));
  return (
    <Animated.View style={[styles.row, { marginBottom: bottom + 20 }, slide]}>
      <Pressable role="button" style={styles.logout} onPress={logout}>
        <Picture name="logout" style={styles.icon} />
        <Text style={styles.label}>Logout</Text>
      </Pressable>
      <Text style={styles.version}>{versionLine}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...inRow,
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: 28,
  },
  logout: { minHeight: 44, ...inRow },
  icon: { width: 24, height: 24, marginRight: 12 },
  label: { ...Medium.title, color: Colors.text12 },
  version: { ...Regular.note, color: Colors.text9 },
});
