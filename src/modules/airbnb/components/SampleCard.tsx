import { Image, StyleSheet, Text } from 'react-native';

import { Colors } from '../../../components/Colors';
import { ImgResource, type PictureKey } from '../../../components/ImgResource';
import { Pressable } from '../../../platform/Pressable';

interface SampleCardProps {
  item: { picture: PictureKey; title: string };
  lines: readonly string[];
  /** as a strip shows it */
  isSmall?: boolean;
  onPress: () => void;
}

export function SampleCard({ item, lines, isSmall, onPress }: SampleCardProps) {
  return (
    <Pressable
      role="button"
      aria-label={item.title}
      dim={0.8}
      style={isSmall && styles.small}
      onPress={onPress}
    >
      <Image source={ImgResource.get(item.picture)} style={styles.picture} resizeMode="cover" />
      <Text style={styles.title}>{item.title}</Text>
      {lines.map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  small: { width: 240 },
  picture: { width: '100%', height: 180, borderRadius: 16 },
  title: { marginTop: 8, fontFamily: 'Poppins-Bold', fontSize: 15, color: Colors.text12 },
  line: { fontFamily: 'Poppins', fontSize: 13, lineHeight: 20, color: Colors.text9 },
});
