import { StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import type { PictureKey } from '../../../components/ImgResource';
import { Regular, Size } from '../../../components/letters';
import { Picture } from '../../../components/Picture';

interface PictureLineProps {
  picture: PictureKey;
  text?: string;
  /** in small print behind the text */
  note?: string;
}

/** A line that its picture explains: a place, a price. */
export function PictureLine({ picture, text, note }: PictureLineProps) {
  return (
    <View style={styles.line}>
      <Picture name={picture} style={styles.picture} />
      <Text style={styles.text}>
        {text}
        {note && <Text style={styles.note}> {note}</Text>}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { ...inRow, gap: 6, marginTop: 2 },
  picture: { width: 16, height: 16 },
  text: { flexShrink: 1, ...Regular.text, color: Colors.text9 },
  note: { fontSize: Size.note, color: Colors.error },
});
