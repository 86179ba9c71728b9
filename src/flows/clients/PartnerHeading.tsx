import { Image, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../components/Colors';
import { ImgResource, type PictureKey } from '../../components/ImgResource';

/** Says through whom the money goes. */
export function PartnerHeading({ title, logo }: { title: string; logo: PictureKey }) {
  return (
    <View style={styles.row}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Image source={ImgResource.get(logo)} style={styles.logo} resizeMode="contain" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    marginBottom: 16,
  },
  title: { flexShrink: 1, fontFamily: 'Poppins-Bold', fontSize: 17, color: Colors.text12 },
  logo: { width: 72, height: 44 },
});
