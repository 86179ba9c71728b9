import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { Bold, Medium, Regular } from '../../../components/letters';
import { Pressable } from '../../../platform/Pressable';
import type { HotelRoom } from '../records';
import { Photo } from './Photo';
import { Stars } from './Stars';

interface RoomCardProps {
  item: HotelRoom;
  price: string;
  /** what the price is for */
  note?: string;
  /** As a strip shows it, with the room's stars. */
  isSmall?: boolean;
  onSelected?: () => void;
  /** the buttons */
  children?: ReactNode;
}

export function RoomCard({ item, price, note, isSmall, onSelected, children }: RoomCardProps) {
  const priceText = (
    <Text style={styles.price} numberOfLines={1}>
      {price}
    </Text>
  );
  return (
    <View style={isSmall ? styles.small : styles.card}>
      <Pressable
        role={onSelected && 'button'}
        aria-label={onSelected && item.room_name}
        disabled={!onSelected}
        dim={0.8}
        onPress={onSelected}
      >
        <Photo picture={item.room_image} style={isSmall ? styles.smallPhoto : styles.photo} />
        <View style={[styles.line, styles.title]}>
          <Text style={styles.name} numberOfLines={2}>
            {item.room_name}
          </Text>
          {/* Nobody has rated it yet: it starts with the best. */}
          {isSmall ? <Stars count={item.rating || 5} /> : !note && priceText}
        </View>
      </Pressable>
      {(isSmall || note) && (
        <View style={styles.line}>
          <Text style={styles.note}>{note}</Text>
          {priceText}
        </View>
      )}
      {children && <View style={styles.buttons}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 24 },
  small: { width: 240 },
  photo: { height: 210, borderRadius: 16 },
  smallPhoto: { height: 160, borderRadius: 16 },
  title: { marginTop: 8 },
  line: { ...inRow, justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1, ...Bold.title, color: Colors.text12 },
  note: { flexShrink: 1, ...Regular.note, color: Colors.error },
  price: { flexShrink: 0, ...Medium.text, color: Colors.text12 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 10 },
});
