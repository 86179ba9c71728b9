import { Image, StyleSheet, Text, View } from 'react-native';

import { Pressable } from '../../platform/Pressable';
import { textScale } from '../../platform/textScale';
import { Colors } from '../Colors';
import { heldText } from '../heldText';
import { TabIcon } from '../icons';

export const ITEM_WIDTH = 70 * textScale;

interface TabItemProps {
  isFocused: boolean;
  label: string;
  onPress: () => void;
}

export function TabItem({ isFocused, label, onPress }: TabItemProps) {
  return (
    <Pressable role="tab" aria-selected={isFocused} aria-label={label} style={styles.item} onPress={onPress}>
      {/* Both are there from the start, so that a browser need not fetch one at the tap. */}
      <Image source={TabIcon(label)} style={[styles.icon, isFocused && styles.hidden]} resizeMode="contain" />
      <Image
        source={TabIcon(`${label}Active`)}
        style={[styles.icon, !isFocused && styles.hidden]}
        resizeMode="contain"
      />
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      {isFocused && <View style={styles.underline} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { flex: 1, height: 64, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 7 },
  icon: { width: 23, height: 23, marginBottom: 6 },
  hidden: { display: 'none' },
  label: { fontFamily: 'Poppins', ...heldText(10, 15, 1.5), color: Colors.text9 },
  underline: {
    position: 'absolute',
    bottom: 0,
    width: 24,
    height: 4,
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
    backgroundColor: Colors.colorPrimary,
  },
});
