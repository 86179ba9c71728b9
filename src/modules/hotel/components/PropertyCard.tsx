import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../../components/Colors';
import { Bold, Medium } from '../../../components/letters';
import { Pressable } from '../../../platform/Pressable';
import type { HotelProperty } from '../records';
import { PictureLine } from './PictureLine';
import { Photo } from './Photo';

interface PropertyCardProps {
  item: HotelProperty;
  /** As a strip shows it. */
  isSmall?: boolean;
  onSelected?: () => void;
}

export function PropertyCard({ item, isSmall, onSelected }: PropertyCardProps) {
  const { property_name, property_type, property_location, property_image } = item;
  return (
    <Pressable
      role={onSelected && 'button'}
      aria-label={onSelected && property_name}
      disabled={!onSelected}
      dim={0.8}
      style={isSmall ? styles.small : styles.card}
      onPress={onSelected}
    >
      <Photo picture={property_image} style={isSmall ? styles.smallPhoto : styles.photo}>
        {property_type !== '' && <Text style={styles.type}>{property_type}</Text>}
      </Photo>
      <Text style={styles.name} numberOfLines={2}>
        {property_name}
      </Text>
      <PictureLine picture="location" text={property_location} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 18 },
  small: { width: 240 },
  photo: { height: 210, borderRadius: 16 },
  smallPhoto: { height: 150, borderRadius: 16 },
  type: {
    position: 'absolute',
    left: 10,
    bottom: 10,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 8,
    overflow: 'hidden',
    ...Medium.note,
    color: Colors.text12,
    backgroundColor: Colors.translucent,
  },
  name: { marginTop: 8, ...Bold.title, color: Colors.text12 },
});
