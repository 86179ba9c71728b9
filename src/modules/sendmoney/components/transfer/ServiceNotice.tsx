import { Children, type ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { ImgResource, type PictureKey } from '../../../../components/ImgResource';

interface ServiceNoticeProps {
  title: string;
  picture: PictureKey;
  /** one for each line */
  children: ReactNode;
}

/** What the member should know of a service before using it. */
export function ServiceNotice({ title, picture, children }: ServiceNoticeProps) {
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Image source={ImgResource.get('blueIcon')} style={styles.icon} resizeMode="contain" />
        <Text style={styles.title}>{title}</Text>
        <Image source={ImgResource.get(picture)} style={styles.picture} resizeMode="contain" />
      </View>
      {Children.map(children, (line) => (
        <Text style={styles.line}>{line}</Text>
      ))}
    </View>
  );
}

export function Bold({ children }: { children: string }) {
  return <Text style={styles.bold}>{children}</Text>;
}

const styles = StyleSheet.create({
  card: { marginBottom: 20, padding: 14, gap: 6, borderRadius: 14, backgroundColor: Colors.colorPrimary2 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 20, height: 20 },
  title: { flex: 1, fontFamily: 'Poppins-Medium', fontSize: 14, color: Colors.text12 },
  picture: { width: 34, height: 34 },
  line: { fontFamily: 'Poppins', fontSize: 12, lineHeight: 18, color: Colors.text9 },
  bold: { fontFamily: 'Poppins-Bold' },
});
