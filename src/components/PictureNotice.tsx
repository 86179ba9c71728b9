import { StyleSheet, Text, View } from 'react-native';

import { centred } from './boxes';
import { Colors } from './Colors';
import type { PictureKey } from './ImgResource';
import { Medium } from './letters';
import { Picture } from './Picture';

/** Says one thing on a page that has nothing else to show. */
export function PictureNotice({ picture, text }: { picture: PictureKey; text: string }) {
  return (
    <View style={styles.notice}>
      <Picture name={picture} style={styles.picture} />
      <Text role="heading" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, ...centred, paddingBottom: '20%' },
  picture: { width: 240, height: 220 },
  text: { marginTop: 24, ...Medium.title, lineHeight: 24, textAlign: 'center', color: Colors.text11 },
});
