import { StyleSheet, Text, View } from 'react-native';

import { centred, inRow } from '../../components/boxes';
import { Colors } from '../../components/Colors';
import { Pressable } from '../../platform/Pressable';

interface PlacementRadioProps {
  label: string;
  isActive: boolean;
  onPress: () => void;
}

export function PlacementRadio({ label, isActive, onPress }: PlacementRadioProps) {
  return (
    <Pressable role="radio" aria-checked={isActive} aria-label={label} style={styles.radio} onPress={onPress}>
      <View style={[styles.ring, isActive && styles.activeRing]}>
        {isActive && <View style={styles.dot} />}
      </View>
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  radio: { minHeight: 48, ...inRow, gap: 8, paddingHorizontal: 12 },
  ring: { width: 21, height: 21, ...centred, borderWidth: 1, borderColor: Colors.border, borderRadius: 11 },
  activeRing: { borderColor: Colors.colorPrimary },
  dot: { width: 15, height: 15, borderRadius: 8, backgroundColor: Colors.colorPrimary },
  label: { fontFamily: 'Poppins', fontSize: 18, color: Colors.text11 },
});
