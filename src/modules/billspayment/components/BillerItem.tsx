import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text } from 'react-native';

import { inRow } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { Medium } from '../../../components/letters';
import { RemotePicture } from '../../../components/RemotePicture';
import { Pressable } from '../../../platform/Pressable';
import type { Biller } from '../billers';
import { logoOf } from '../logo';

export function BillerItem({ biller, onPress }: { biller: Biller; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      aria-label={biller.billerDesc}
      android_ripple={{ color: Colors.bg13 }}
      tint={Colors.bg3}
      style={styles.row}
      onPress={onPress}
    >
      <RemotePicture {...logoOf(biller)} style={styles.logo} />
      <Text style={styles.name}>{biller.billerDesc}</Text>
      <MaterialIcons name="chevron-right" size={22} color={Colors.text13} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    paddingVertical: 8,
    ...inRow,
    gap: 14,
    borderBottomWidth: 1,
    borderBottomColor: Colors.border2,
  },
  logo: { width: 30, height: 30, backgroundColor: Colors.white },
  name: { flex: 1, minWidth: 0, ...Medium.text, lineHeight: 19, color: Colors.text12 },
});
