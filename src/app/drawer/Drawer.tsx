import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import Animated, { useAnimatedStyle } from '../../components/animation/animated';
import { useDrawerProgress } from '../../components/animation/drawerProgress';
import { Colors } from '../../components/Colors';
import { useMoreBelow } from '../../components/useMoreBelow';
import { presence } from '../../platform/presence';
import { Shade } from '../../platform/Shade';
import { AccountRow } from './AccountRow';
import { DrawerMenuList } from './DrawerMenuList';
import { DrawerStatusBar } from './DrawerStatusBar';
import { HeaderDrawer } from './HeaderDrawer';
import { Logout } from './Logout';
import { Verify } from './Verify';

export type DrawerNavigation = DrawerContentComponentProps['navigation'];

/** The menu behind the tabs. Its pieces follow the drawer's way from closed to open. */
export function Drawer({ navigation }: { navigation: DrawerNavigation }) {
  const progress = useDrawerProgress();
  const { height } = useWindowDimensions();
  const { hasMore, scrolling } = useMoreBelow();
  const shown = useAnimatedStyle(() => presence(progress.get()));
  const panel = useAnimatedStyle(() => ({ opacity: 0.44 * progress.get() }));

  return (
    <Animated.View style={[styles.drawer, shown]}>
      <DrawerStatusBar barStyle="dark-content" backgroundColor={Colors.colorPrimary} />
      <Animated.View style={[styles.panel, { height: height * 0.7, top: (0.7 * height) / 4.5 }, panel]} />
      <HeaderDrawer navigation={navigation} />
      <ScrollView {...scrolling} contentContainerStyle={styles.content}>
        <AccountRow />
        <Verify />
        <View role="menu" aria-label="Menu" style={styles.menu}>
          <DrawerMenuList navigation={navigation} data={['Solvano']} />
          <View style={styles.divider} />
          <DrawerMenuList navigation={navigation} data={['Privacy Policy', 'Settings', 'Add Account']} />
        </View>
      </ScrollView>
      <View>
        {hasMore && <Shade />}
        <Logout />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  drawer: { flex: 1, overflow: 'hidden', backgroundColor: Colors.colorPrimary2 },
  panel: {
    position: 'absolute',
    right: -30,
    width: 50,
    borderTopLeftRadius: 60,
    borderBottomLeftRadius: 60,
    backgroundColor: Colors.white,
  },
  content: { paddingBottom: 16 },
  menu: { marginTop: 28 },
  divider: { width: '80%', height: 2, marginVertical: 10, alignSelf: 'center', backgroundColor: Colors.bg13 },
});
