import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '../platform/Pressable';
import { Colors } from './Colors';

interface MoreLinkProps {
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Leads from a first few to all of them. */
export function MoreLink({ label, onPress, style }: MoreLinkProps) {
  return (
    <Pressable
      role="link"
      style={({ pressed }) => [styles.link, pressed && styles.pressed, style]}
      onPress={onPress}
    >
      <Text style={styles.label}>{label}</Text>
      <MaterialIcons name="chevron-right" size={18} color={Colors.colorPrimary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  pressed: { opacity: 0.6 },
  label: { fontFamily: 'Poppins-Medium', fontSize: 12, color: Colors.colorPrimary },
});
