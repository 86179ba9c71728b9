import { StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../../components/boxes';
import { CardLink } from '../../../components/CardLink';
import { Colors } from '../../../components/Colors';
import { Regular } from '../../../components/letters';
import type { Way } from '../../../flows/flights/records';

interface StopsProps {
  way: Way;
  /** Makes the number of stops a link to them. */
  onShow?: () => void;
}

/** How many flights a way takes, and the classes of the first two. */
export function Stops({ way, onShow }: StopsProps) {
  const stops = `${way.length} Stop(s)`;
  return (
    <View style={styles.line}>
      <Text style={styles.chip}>{`Class ${way[0].Class}`}</Text>
      {onShow ? (
        <CardLink label={stops} style={styles.room} onPress={onShow}>
          <Text style={[styles.stops, styles.link]}>{stops}</Text>
        </CardLink>
      ) : (
        <Text style={styles.stops}>{stops}</Text>
      )}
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
  room: { marginVertical: -5, paddingVertical: 5 },
  stops: { ...text, paddingVertical: 8, paddingHorizontal: 12 },
  link: { fontFamily: 'Poppins-Medium', textDecorationLine: 'underline', color: Colors.colorPrimary },
});
