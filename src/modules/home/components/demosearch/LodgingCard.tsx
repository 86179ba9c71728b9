import { Image, StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../../../components/boxes';
import { Colors } from '../../../../components/Colors';
import { ImgResource } from '../../../../components/ImgResource';
import { Bold, Medium, Regular } from '../../../../components/letters';
import { Picture } from '../../../../components/Picture';
import { moneyText } from '../../../../money';
import { Pressable } from '../../../../platform/Pressable';
import { navigate } from '../../routes';
import type { DemoLodgingRow } from './demoData';

export function LodgingCard({ item }: { item: DemoLodgingRow }) {
  return (
    <Pressable
      role="button"
      dim={0.8}
      style={styles.card}
      onPress={() => navigate('SelectedSearch', { selected: item })}
    >
      <View style={styles.half}>
        <Image source={ImgResource.get(item.image)} style={styles.picture} />
        <Text style={styles.label}>{item.property_type}</Text>
      </View>
      <View style={[styles.half, styles.details]}>
        <Text style={styles.name} numberOfLines={2}>
          {item.name}
        </Text>
        <View style={styles.location}>
          <Picture name="location" style={styles.pin} />
          <Text style={styles.text} numberOfLines={1}>
            {item.location}
          </Text>
        </View>
        <Text style={styles.text}>{`Price: ${moneyText(item.price)}`}</Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginBottom: 12,
    borderWidth: 1,
    borderColor: Colors.border2,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  half: { width: '50%' },
  picture: { width: '100%', height: 100 },
  label: {
    position: 'absolute',
    left: 8,
    bottom: 8,
    paddingHorizontal: 8,
    borderRadius: 8,
    ...Medium.note,
    lineHeight: 22,
    color: Colors.text12,
    backgroundColor: Colors.white2,
  },
  details: { justifyContent: 'center', gap: 3, paddingHorizontal: 12 },
  name: { ...Bold.text, lineHeight: 19, color: Colors.text12 },
  location: inRow,
  pin: { width: 12, height: 12, marginRight: 4 },
  text: { flexShrink: 1, ...Regular.note, color: Colors.text9 },
});
