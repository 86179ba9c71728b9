import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import Animated, { useAnimatedStyle } from '../../components/animation/animated';
import { useAnimatedNumber } from '../../components/animation/useAnimatedNumber';
import { Badge } from '../../components/Badge';
import { Colors } from '../../components/Colors';
import { DetailRow } from '../../components/DetailRow';
import { Heading } from '../../components/Heading';
import { ImgResource, type PictureKey } from '../../components/ImgResource';
import { Medium, Regular } from '../../components/letters';
import { Picture } from '../../components/Picture';
import { useOpenedAt } from '../../forms/useOpenedAt';
import { manila } from '../../manila';
import { Subject } from './Subject';

export interface ReceiptCardProps {
  /** names the service above the headline */
  badge?: string;
  headline: string;
  /** when it was done, if the answer tells; else the moment of opening stands for it */
  createdAt?: string;
  /** Nobody has the money yet. */
  isPending?: boolean;
  /** what was paid, or to whom, where no row tells */
  subject?: string;
  rows: readonly (readonly [label: string, value?: string])[];
  /** a line of its own above the number, such as the new balance */
  note?: string;
  numberLabel?: string;
  number?: string | number;
  /** the picture at the foot */
  logo?: PictureKey;
}

export function ReceiptCard({
  badge,
  headline,
  createdAt,
  isPending,
  subject,
  rows,
  note,
  numberLabel = 'Transaction No. ',
  number = '',
  logo = 'qrx',
}: ReceiptCardProps) {
  // What was paid, as each service calls it.
  const total = rows.filter(([label]) => /total|amount/i.test(label)).at(-1)?.[0];
  const openedAt = useOpenedAt();
  // What is free where the rows stand closely.
  const [room, setRoom] = useState(0);
  const isRoomy = room > 220;
  const gap = isRoomy ? 8 : 0;
  const progress = useAnimatedNumber(1);
  const settling = useAnimatedStyle(() => ({ transform: [{ scale: 1.11 - 0.11 * progress.get() }] }));
  return (
    <Animated.View style={[styles.card, settling]}>
      <View style={styles.upper}>
        {badge && <Badge text={badge} />}
        <Heading style={styles.headline}>{headline}</Heading>
        <Text style={styles.date}>{manila(createdAt ?? openedAt).format('MMM DD, YYYY • hh:mm A')}</Text>
      </View>
      <View
        style={styles.room}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height + gap * (rows.length - 1))}
      >
        {room > 40 && (
          <Picture
            name={isPending ? 'pendingImage' : 'done'}
            style={[styles.picture, isRoomy && !isPending && styles.large]}
          />
        )}
      </View>
      <View style={styles.details}>
        <Subject style={styles.subject}>{subject}</Subject>
        <View style={[styles.rows, { gap }]}>
          {rows.map(([label, value]) => (
            <DetailRow key={label} label={label} value={value} isTotal={label === total} />
          ))}
        </View>
      </View>
      <View style={styles.perforation}>
        <Image source={ImgResource.get('completeframe')} style={styles.frame} />
      </View>
      <View style={styles.lower}>
        {note && (
          <Text selectable style={styles.note}>
            {note}
          </Text>
        )}
        <Text selectable style={styles.number}>
          {numberLabel}
          <Text style={styles.strong}>{number}</Text>
        </Text>
        <Picture name={logo} style={styles.logo} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, width: '85%', maxWidth: 360 },
  upper: {
    alignItems: 'center',
    paddingTop: 20,
    paddingHorizontal: 16,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    backgroundColor: Colors.white,
  },
  // The strip of the frame's picture that holds its notches and its dashed line. It laps over both halves, since
  // parts of a pixel would show between them.
  perforation: { aspectRatio: 332 / 35, marginVertical: -1, overflow: 'hidden' },
  frame: {
    position: 'absolute',
    top: `${(-394 / 35) * 100}%`,
    width: '100%',
    height: 'auto',
    aspectRatio: 332 / 650,
  },
  headline: {
    fontFamily: 'Poppins-Bold',
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
    color: Colors.text12,
  },
  date: { ...Regular.note, textAlign: 'center', color: Colors.text13 },
  // The picture takes what the screen has left, so that all that counts is in sight, and that all receipts end at the same
  // height. It laps over, as the strip does.
  room: {
    flexGrow: 1,
    justifyContent: 'center',
    marginVertical: -1,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  picture: { position: 'absolute', width: '100%', height: '100%', maxHeight: 180 },
  // The card's edge cuts its confetti.
  large: { left: '-17.5%', width: '135%', maxHeight: '90%' },
  details: { alignItems: 'center', paddingTop: 8, paddingHorizontal: 16, backgroundColor: Colors.white },
  subject: { marginBottom: 8, textAlign: 'center' },
  rows: { alignSelf: 'stretch' },
  lower: {
    alignItems: 'center',
    gap: 18,
    paddingTop: 8,
    paddingBottom: 20,
    paddingHorizontal: 16,
    borderBottomLeftRadius: 40,
    borderBottomRightRadius: 40,
    backgroundColor: Colors.white,
  },
  note: { ...Medium.text, textAlign: 'center', color: Colors.text12 },
  number: {
    alignSelf: 'stretch',
    padding: 14,
    borderRadius: 12,
    overflow: 'hidden',
    ...Regular.text,
    textAlign: 'center',
    color: Colors.text12,
    backgroundColor: Colors.colorPrimary2,
  },
  strong: { fontFamily: 'Poppins-Medium' },
  logo: { width: 100, height: 42 },
});
