import { StyleSheet, Text, View } from 'react-native';

import { Colors, Regular, inRow } from '../../../components/Colors';
import type { Way } from '../../../flows/flights/records';

interface StopsProps {
  way: Way;
  /** Makes the number of stops a link to them. */
  onShow?: () => void;
}

/** How many flights a way takes, and the classes of the first two. */
export function Stops({ way, onShow }: StopsProps) {
  return (
    <View style={styles.line}>
      <Text style={styles.chip}>{`Class ${way[0].Class}`}</Text>
      <Text role={onShow && 'link'} style={[styles.stops, onShow && styles.link]} onPress={onShow}>
        {`${way.length} Stop(s)`}
      </Text>
      <Text style={styles.chip}>{`Class ${way[1]?.Class ?? ''}`}</Text>
    </View>
  );
}

const text = { ...Regular.note, color: Colors.text9 };

const styles = StyleSheet.create({
  line: { ...inRow, justifyContent: 'space-between' },
  chip: {
    ...text,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: Colors.bg9,
  },
  stops: { ...text, marginVertical: -5, paddingVertical: 13, paddingHorizontal: 12 },
  link: { fontFamily: 'Poppins-Medium', textDecorationLine: 'underline', color: Colors.colorPrimary },
});
