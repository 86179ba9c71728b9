import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import type { PictureKey } from '../../../components/ImgResource';
import { Regular } from '../../../components/letters';
import { Picture } from '../../../components/Picture';

/** The picture above the panel, which lies equally low on every page. */
export function AccountTop({ picture, text }: { picture: PictureKey; text?: string }) {
  // On a low screen, the fields need the room.
  const height = Math.min(148, useWindowDimensions().height * 0.17);
  return (
    <View style={[styles.top, { height }]}>
      {text && <Text style={styles.text}>{text}</Text>}
      <Picture name={picture} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center', paddingHorizontal: 20, paddingBottom: 12 },
  text: { ...Regular.text, lineHeight: 21, textAlign: 'center', color: Colors.white },
  picture: { flex: 1, width: 220 },
});
