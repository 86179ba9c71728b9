import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import type { PictureKey } from '../../../components/ImgResource';
import { Medium } from '../../../components/letters';
import { Picture } from '../../../components/Picture';

/** Which policy or product a page is about. */
export function ProductBox({ picture, name }: { picture?: PictureKey; name: string }) {
  return (
    <View style={styles.box}>
      {picture && <Picture name={picture} style={styles.picture} />}
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 8, padding: 14, borderRadius: 14, backgroundColor: Colors.bg9 },
  picture: { width: '50%', height: 60 },
  name: { ...Medium.text, textAlign: 'center', color: Colors.text12 },
});
