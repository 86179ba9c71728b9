import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { centred } from '../../../../components/boxes';
import { Colors } from '../../../../components/Colors';
import { Medium, Regular } from '../../../../components/letters';
import { currencyOf, moneyText } from '../../../../money';
import { Pressable } from '../../../../platform/Pressable';
import { textScale } from '../../../../platform/textScale';
import type { WalletEntry } from '../../../../store/wallets';

/** A wallet's balance, which its member can hide from others' eyes. */
export function WalletItem({ item }: { item?: WalletEntry }) {
  const [isMasked, setIsMasked] = useState(false);
  // Before the wallets are known, 0.00 would be a claim.
  const balance = item ? moneyText(item.balance) : '—';
  const amount = isMasked ? '****' : balance;
  // Cut short, a large balance would read as another. Enlarged, it has a line of its own.
  const fontSize = Math.min(30, 300 / amount.length, 480 / amount.length / textScale);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.currency}>{currencyOf(item?.name)}</Text>
        <Text style={[styles.amount, { fontSize }]} numberOfLines={1} adjustsFontSizeToFit>
          {amount}
        </Text>
        <Pressable
          role="button"
          aria-label={isMasked ? 'Show balance' : 'Hide balance'}
          style={styles.eye}
          onPress={() => setIsMasked(!isMasked)}
        >
          <MaterialIcons name={isMasked ? 'visibility-off' : 'visibility'} size={25} color={Colors.black} />
        </Pressable>
      </View>
      <Text style={styles.caption}>Available Balance</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, ...centred },
  row: { width: '90%', flexDirection: 'row', flexWrap: 'wrap', ...centred },
  currency: { marginRight: 8, ...Medium.note, color: Colors.text9 },
  amount: { flexShrink: 1, fontFamily: 'Poppins-Bold', lineHeight: 40, color: Colors.text7 },
  eye: { width: 44, height: 44, ...centred },
  caption: { ...Regular.note, color: Colors.text9 },
});
