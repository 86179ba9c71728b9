import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { shown } from '../../api/answers';
import { centred } from '../../components/boxes';
import { Colors } from '../../components/Colors';
import { DashedLine } from '../../components/DashedLine';
import { useStore } from '../../store/useStore';

/** How far the member's identity is verified. */
export function Verify() {
  const [width, setWidth] = useState(0);
  const isFully = useStore(({ login }) => shown(login.session.USER_KYC) === 'APPROVED');
  const isSemi = useStore(({ login }) => shown(login.session.KYC_LEVEL) === 'SEMI') || isFully;

  return (
    <View style={styles.row} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <DashedLine {...dashes} style={[styles.line, { left: 74 - 53, width: width / 3 }]} />
      <DashedLine {...dashes} style={[styles.line, { left: 89 - 53 + width / 3, width: width / 3 + 18 }]} />
      <Step label="Basic" isReached />
      <Step label="Semi-Verified" isReached={isSemi} />
      <Step label="Fully Verified" isReached={isFully} />
    </View>
  );
}

const dashes = { dashLength: 3, dashThickness: 1 };

function Step({ label, isReached }: { label: string; isReached: boolean }) {
  return (
    <View style={styles.step} role="img" aria-label={`${label}: ${isReached ? 'reached' : 'open'}`}>
      <View style={[styles.circle, isReached && styles.reached]}>
        <MaterialIcons name="check" size={13} color={isReached ? Colors.white : Colors.black} />
      </View>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 20,
    marginHorizontal: '14%',
    paddingTop: 6,
  },
  line: { position: 'absolute', top: 15, overflow: 'hidden' },
  step: { flexShrink: 1, alignItems: 'center' },
  circle: { width: 18, height: 18, borderRadius: 9, borderWidth: 1, ...centred, backgroundColor: Colors.bg5 },
  reached: { backgroundColor: Colors.black },
  label: { marginTop: 4, fontFamily: 'Poppins', fontSize: 10, textAlign: 'center', color: Colors.text12 },
});
