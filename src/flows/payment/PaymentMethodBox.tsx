import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../components/boxes';
import { Colors } from '../../components/Colors';
import { Checkbox } from '../../components/inputs/Checkbox';
import { Bold, Medium, Regular } from '../../components/letters';
import { moneyText, pesos } from '../../money';
import { textScale } from '../../platform/textScale';
import { useStore } from '../../store/useStore';
import { useWallet } from '../../store/useWallet';

interface PaymentMethodBoxProps {
  /** The wallet pays only once it is ticked. */
  tick?: { value: boolean; onChange: (value: boolean) => void };
}

/** Tells which wallet pays. There is no other choice yet. */
export function PaymentMethodBox({ tick }: PaymentMethodBoxProps) {
  const wallet = useStore(({ home }) => home.fund.data[0]);
  const { balance } = useWallet(0);
  return (
    <View style={styles.box}>
      <Text style={styles.badge}>Available Payment Methods</Text>
      {(tick || wallet) && (
        <View style={styles.row}>
          {tick ? (
            <View style={styles.tick}>
              <Checkbox {...tick} label="My Wallet" />
            </View>
          ) : (
            <>
              <MaterialIcons name="check-circle" size={22} color={Colors.colorPrimary} />
              <Text style={styles.name}>{wallet?.name}</Text>
            </>
          )}
          <View>
            <Text style={styles.small}>Available Balance</Text>
            <Text style={styles.balance}>{tick ? `P ${moneyText(balance)}` : pesos(balance)}</Text>
          </View>
        </View>
      )}
      {!tick && <Text style={[styles.small, styles.soon]}>More options here very soon!</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: 18 * textScale,
    marginBottom: 8,
    paddingHorizontal: 14,
    paddingBottom: 12,
    gap: 10,
    borderWidth: 1,
    borderColor: Colors.border3,
    borderRadius: 14,
  },
  badge: {
    alignSelf: 'flex-start',
    marginTop: -13 * textScale,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 6,
    overflow: 'hidden',
    ...Medium.note,
    color: Colors.white,
    backgroundColor: Colors.colorPrimary,
  },
  // Enlarged, the balance stands below its wallet.
  row: { ...inRow, flexWrap: 'wrap', gap: 10 },
  tick: { flexGrow: 1, flexBasis: 120 * textScale },
  name: { flexGrow: 1, flexBasis: 90 * textScale, ...Medium.text, color: Colors.text12 },
  small: { ...Regular.note, textAlign: 'right', color: Colors.text13 },
  balance: { ...Bold.text, textAlign: 'right', color: Colors.text12 },
  soon: { textAlign: 'center' },
});
