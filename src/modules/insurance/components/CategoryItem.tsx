import { StyleSheet, Text } from 'react-native';

import { inRow } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import type { PictureKey } from '../../../components/ImgResource';
import { Medium } from '../../../components/letters';
import { Picture } from '../../../components/Picture';
import { NavigationService } from '../../../navigation/NavigationService';
import type { Route } from '../../../navigation/routes';
import { Pressable } from '../../../platform/Pressable';

/** An insurer, and where its flow begins. */
export interface Category {
  name: string;
  icon: PictureKey;
  route: Route;
}

/** An insurer; a tap opens its flow. */
export function CategoryItem({ name, icon, route }: Category) {
  return (
    <Pressable
      role="button"
      aria-label={name}
      android_ripple={{ color: Colors.bg13 }}
      tint={Colors.colorPrimary2}
      style={styles.row}
      onPress={() => NavigationService.navigate(...route)}
    >
      <Picture name={icon} style={styles.icon} />
      <Text style={styles.name}>{name}</Text>
      <Picture name="arrow_right" style={styles.arrow} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 64, ...inRow, gap: 12, borderBottomWidth: 1, borderBottomColor: Colors.border2 },
  icon: { width: 32, height: 32 },
  name: { flex: 1, ...Medium.text, color: Colors.text12 },
  arrow: { width: 14, height: 14 },
});
