import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../Colors';
import { TabIcon } from '../icons';

export const ITEM_WIDTH = 70;

interface TabItemProps {
  index: number;
  isFocused: boolean;
  label: string;
  onPress: () => void;
}

export function TabItem({ isFocused, label, onPress }: TabItemProps) {
  return (
    <Pressable role="tab" aria-selected={isFocused} aria-label={label} style={styles.item} onPress={onPress}>
      <Image source={TabIcon(isFocused ? `${label}Active` : label)} style={styles.icon} resizeMode="contain" />
      <Text style={styles.label}>{label}</Text>
      {isFocused && <View style={styles.underline} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { width: ITEM_WIDTH, height: 64, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 7 },
  icon: { width: 23, height: 23, marginBottom: 6 },
  label: { fontFamily: 'Poppins', fontSize: 10, lineHeight: 15, color: Colors.text15 },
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
