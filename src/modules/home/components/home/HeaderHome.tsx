import { DrawerActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import Animated, { interpolate, useAnimatedStyle } from '../../../../components/animation/animated';
import { useDrawerProgress } from '../../../../components/animation/drawerProgress';
import { centred, inRow } from '../../../../components/boxes';
import type { PictureKey } from '../../../../components/ImgResource';
import { Picture } from '../../../../components/Picture';
import { useHeading } from '../../../../navigation/headings';
import { Pressable } from '../../../../platform/Pressable';
import { isSecondTap } from '../../../../platform/strayTap';

interface HeaderHomeProps {
  /** whether the wallets are shown */
  isOpen: boolean;
  onToggle: () => void;
}

export function HeaderHome({ isOpen, onToggle }: HeaderHomeProps) {
  const navigation = useNavigation();
  const progress = useDrawerProgress();
  const shift = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.get(), [0, 1], [0, 50], 'clamp') }],
  }));
  return (
    <Animated.View style={[styles.header, shift]}>
      <HeaderButton
        label="Open menu"
        icon="menu"
        onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
      />
      <View ref={useHeading('Home')} accessible role="heading" aria-label="Home" style={styles.title}>
        <Picture name="solvano" style={styles.logo} />
      </View>
      <HeaderButton
        label={isOpen ? 'Hide wallets' : 'Show wallets'}
        icon={isOpen ? 'wallet_show' : 'wallet_hide'}
        onPress={() => !isSecondTap() && onToggle()}
      />
    </Animated.View>
  );
}

function HeaderButton({ label, icon, onPress }: { label: string; icon: PictureKey; onPress: () => void }) {
  return (
    <Pressable role="button" aria-label={label} style={styles.button} onPress={onPress}>
      <Picture name={icon} style={styles.icon} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: {
    height: 56,
    ...inRow,
    justifyContent: 'space-between',
    paddingHorizontal: 6,
  },
  title: { flexShrink: 1 },
  logo: { width: 100, maxWidth: '100%', height: 70 },
  button: { width: 48, height: 48, ...centred },
  icon: { width: 24, height: 24 },
});
