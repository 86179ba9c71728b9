import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '../platform/Pressable';
import { inRow } from './boxes';
import { Colors } from './Colors';
import { Medium } from './letters';

interface MoreLinkProps {
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Leads on: from a first few to all of them, or to a form. */
export function MoreLink({ label, onPress, style }: MoreLinkProps) {
  return (
    <Pressable role="link" style={[styles.link, style]} onPress={onPress}>
      <Text style={styles.label}>{label}</Text>
      <MaterialIcons name="chevron-right" size={18} color={Colors.colorPrimary} style={styles.arrow} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { maxWidth: '100%', minHeight: 44, alignSelf: 'center', ...inRow, paddingLeft: 8 },
  // What is drawn of it ends at the link's edge.
  arrow: { marginRight: -5 },
  label: { flexShrink: 1, ...Medium.note, color: Colors.colorPrimary },
});
