import { Image, StyleSheet, Text } from 'react-native';

import { inRow } from '../../components/boxes';
import { Colors } from '../../components/Colors';
import { CategoryIcon } from '../../components/icons';
import { Medium } from '../../components/letters';
import { useActions } from '../../modules/home/requests';
import { NavigationService } from '../../navigation/NavigationService';
import type { Route } from '../../navigation/routes';
import { Pressable } from '../../platform/Pressable';
import type { DrawerNavigation } from './Drawer';

/** The items that open a feature; any other names a section of the home screen. */
const routes: Record<string, Route> = {
  Settings: ['AccountSettingNavigator'],
  'Add Account': ['HomeRegistrationNavigator'],
};

export function DrawerMenuItem({ navigation, item }: { navigation: DrawerNavigation; item: string }) {
  const { activeDrawer } = useActions();

  function onPress() {
    const route = routes[item];
    if (route) return NavigationService.navigate(...route);
    navigation.closeDrawer();
    activeDrawer(item);
  }

  return (
    <Pressable
      role="menuitem"
      android_ripple={{ color: Colors.bg13 }}
      dim={0.7}
      style={styles.item}
      onPress={onPress}
    >
      <Image source={CategoryIcon(item)} style={styles.icon} resizeMode="contain" />
      <Text style={styles.label}>{item}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { minHeight: 44, ...inRow, marginVertical: 1.5, paddingHorizontal: 28 },
  icon: { width: 30, height: 30, marginRight: 16 },
  label: { ...Medium.title, color: Colors.text12 },
});
