import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { DetailRow } from '../../../../components/DetailRow';
import type { ForexRate } from '../../requests/transfers';

export function ForexRatesItem({ rate: { currency, rate, datetime } }: { rate: ForexRate }) {
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.dot} />
        <Text style={styles.currency}>{currency}</Text>
      </View>
      <DetailRow label="Rate " value={`PHP ${rate}`} />
      <DetailRow label="Date Time " value={datetime} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: 12,
    padding: 16,
    borderRadius: 14,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.08)',
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingBottom: 10,
    marginBottom: 6,
    borderBottomWidth: 1,
    borderColor: Colors.border2,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.colorPrimary },
  currency: { flex: 1, fontFamily: 'Poppins-Bold', fontSize: 15, color: Colors.text12 },
});
