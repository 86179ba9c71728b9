import { StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { Medium } from '../../../components/letters';
import { Picture } from '../../../components/Picture';
import type { Amount } from '../../../money';

export function Stars({ label, count = 0 }: { label?: string; count?: Amount }) {
  return (
    <View style={styles.stars}>
      <Text style={styles.text}>
        {label}
        {count}
      </Text>
      <Picture name="star_rating" style={styles.star} />
    </View>
  );
}

const styles = StyleSheet.create({
  stars: { ...inRow, gap: 4 },
  text: { ...Medium.note, color: Colors.text12 },
  star: { width: 13, height: 13 },
});
