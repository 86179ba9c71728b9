import { StyleSheet, Text } from 'react-native';

import { moneyText } from '../../money';
import { useStore } from '../../store/store';
import { Colors } from '../../components/Colors';

/** What the member's peso wallet held when the wallets were last told. */
export function AvailableBalance() {
  const balance = useStore(({ home }) => home.fund.data[0]?.balance ?? 0);
  return (
    <Text style={styles.text}>
      Available Balance: <Text style={styles.balance}>{moneyText(balance)}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: 'Poppins', fontSize: 13, color: Colors.text9 },
  balance: { fontFamily: 'Poppins-Medium', color: Colors.colorPrimary },
});
