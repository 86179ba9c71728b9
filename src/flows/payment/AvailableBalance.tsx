import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../components/Colors';
import { Regular } from '../../components/letters';
import { moneyText } from '../../money';
import { useWallet } from '../../store/useWallet';

interface AvailableBalanceProps {
  /** its place in the member's list, or its name; without it the peso wallet */
  wallet?: number | string;
  /** Names the currency, as wallets in foreign ones are named. */
  hasCurrency?: boolean;
}

/** What a wallet held when the wallets were last told. */
export function AvailableBalance({ wallet = 0, hasCurrency }: AvailableBalanceProps) {
  const { name, balance } = useWallet(wallet);
  return (
    <Text style={styles.text}>
      Available Balance:{' '}
      <Text style={styles.balance}>{(hasCurrency ? `${name} ` : '') + moneyText(balance)}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { marginVertical: 8, ...Regular.text, color: Colors.text9 },
  balance: { fontFamily: 'Poppins-Medium', color: Colors.colorPrimary },
});
