import { StyleSheet, Text, View } from 'react-native';

import { centred, inRow } from '../../../../components/boxes';
import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { Bold, Medium } from '../../../../components/letters';
import { Picture } from '../../../../components/Picture';
import { pesos } from '../../../../money';
import { Pressable } from '../../../../platform/Pressable';

interface FooterProps {
  /** what the chosen rooms cost */
  total: number;
  onBook: () => void;
  onBookingChat: () => void;
}

export function Footer({ total, onBook, onBookingChat }: FooterProps) {
  return (
    <View style={styles.footer}>
      <View style={styles.row}>
        <Text style={styles.label}>Total Price</Text>
        <Text style={styles.total}>{pesos(total)}</Text>
      </View>
      <View style={styles.row}>
        <Pressable
          role="button"
          aria-label="Chat with the owner"
          dim={0.5}
          style={styles.chat}
          onPress={onBookingChat}
        >
          <Picture name="chathotel" style={styles.picture} />
        </Pressable>
        <Button label="BOOK NOW" disabled={total === 0} style={styles.book} onPress={onBook} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 10 },
  row: { ...inRow, justifyContent: 'space-between', gap: 12 },
  label: { ...Medium.text, color: Colors.text12 },
  total: { ...Bold.total, color: Colors.error },
  chat: { width: '18%', height: 56, ...centred, borderRadius: 12, backgroundColor: Colors.bg4 },
  picture: { width: 28, height: 28 },
  book: { flex: 1 },
});
