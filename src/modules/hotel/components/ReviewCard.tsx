import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { Bold, Regular } from '../../../components/letters';
import type { HotelReview } from '../records';
import { Stars } from './Stars';

interface ReviewCardProps {
  item: HotelReview;
  /** Names who wrote it. */
  hasAuthor?: boolean;
  hasStars?: boolean;
}

export function ReviewCard({ item, hasAuthor, hasStars }: ReviewCardProps) {
  return (
    <View style={styles.card}>
      <Text style={styles.title} numberOfLines={1}>
        {item.review_title}
      </Text>
      <Text style={styles.text} numberOfLines={4}>
        {`" ${item.review_description ?? ''} "`}
      </Text>
      {hasAuthor && <Text style={styles.author}>{`- ${item.client_regcode ?? ''}`}</Text>}
      {hasStars && <Stars label="Ratings: " count={item.review_stars} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 260,
    minHeight: 120,
    gap: 6,
    padding: 16,
    borderWidth: 1,
    borderColor: Colors.border2,
    borderRadius: 16,
  },
  title: { ...Bold.text, color: Colors.text12 },
  text: { flex: 1, ...Regular.text, lineHeight: 20, color: Colors.text9 },
  author: { ...Regular.note, color: Colors.text13 },
});
