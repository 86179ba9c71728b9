import { StyleSheet, Text, View } from 'react-native';

import { centred, inRow } from '../../../../components/boxes';
import { Colors } from '../../../../components/Colors';
import { Bold, Medium, Regular } from '../../../../components/letters';
import type { PlanRow } from './Product';

export function PlanItem({ badge, title, text }: PlanRow) {
  return (
    <View style={styles.row}>
      {badge && (
        <View style={styles.badge}>
          {/* The currency stands above the amount. */}
          <Text style={styles.price}>{badge.replace(' ', '\n')}</Text>
        </View>
      )}
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {text && <Text style={styles.text}>{text}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...inRow, gap: 12 },
  badge: { width: 52, height: 52, ...centred, borderRadius: 26, backgroundColor: Colors.colorPrimary2 },
  price: { ...Bold.note, lineHeight: 16, textAlign: 'center', color: Colors.colorPrimary },
  texts: { flex: 1 },
  title: { ...Medium.text, color: Colors.text12 },
  text: { ...Regular.note, lineHeight: 17, color: Colors.text9 },
});
