import { Image, StyleSheet, Text } from 'react-native';

import { inRow } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { accSetBotIcon, accSetIcon } from '../../../components/icons';
import { Bold } from '../../../components/letters';
import { shadow } from '../../../components/shadow';
import { NavigationService } from '../../../navigation/NavigationService';
import type { Route } from '../../../navigation/routes';
import { Pressable } from '../../../platform/Pressable';

/** A row of the menu, which finds its pictures by its name. */
export function ServiceItem({ name, route }: { name: string; route: Route }) {
  return (
    <Pressable
      role="button"
      aria-label={name}
      android_ripple={{ color: Colors.bg13 }}
      dim={0.8}
      style={styles.item}
      onPress={() => NavigationService.navigate(...route)}
    >
      <Image source={accSetBotIcon(name)} style={styles.corner} resizeMode="contain" />
      <Image source={accSetIcon(name)} style={styles.icon} resizeMode="contain" />
      <Text style={styles.name}>{name}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: {
    minHeight: 80,
    ...inRow,
    paddingHorizontal: 20,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: Colors.white,
    ...shadow('0 2px 12px rgba(17, 19, 22, 0.08)'),
  },
  icon: { width: 28, height: 28, marginRight: 16 },
  // On a narrow phone it goes on below, and leaves the corner free.
  name: { flex: 1, marginRight: 40, ...Bold.title, color: Colors.text12 },
  corner: { position: 'absolute', right: 0, bottom: -8, width: 72, height: 72 },
});
