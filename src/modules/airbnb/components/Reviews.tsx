import { StyleSheet, Text, View } from 'react-native';

import { CardStrip } from '../../../components/CardStrip';
import { Colors } from '../../../components/Colors';
import { Medium } from '../../../components/letters';
import { reviews } from '../samples';

export function Reviews() {
  return (
    <CardStrip>
      {reviews.map(({ comment, user, rating }) => (
        <View key={user} style={styles.card}>
          <Text style={styles.comment}>{`" ${comment} "`}</Text>
          <Text style={styles.user}>- {user}</Text>
          <Text style={styles.user}>Rating: {rating}</Text>
        </View>
      ))}
    </CardStrip>
  );
}

const styles = StyleSheet.create({
  card: { width: 240, padding: 16, borderWidth: 1, borderColor: Colors.border2, borderRadius: 16 },
  comment: { flex: 1, fontFamily: 'Poppins', fontSize: 13, lineHeight: 20, color: Colors.text9 },
  user: { ...Medium.note, color: Colors.text12 },
});
