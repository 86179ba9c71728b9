import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { DetailRow } from '../../../../components/DetailRow';
import { Medium } from '../../../../components/letters';
import { useArrival } from '../../../../forms/sight';
import { moneyText } from '../../../../money';
import type { ConversionQuote } from '../../requests/forex';

interface VerifyRatesProps {
  quote: ConversionQuote;
  /** the password that confirms it */
  children: ReactNode;
}

/** What a conversion would leave in both wallets. */
export function VerifyRates({ quote, children }: VerifyRatesProps) {
  const { message, currency, rate, pesosAfter, currencyAfter } = quote;
  const box = useArrival(true);
  return (
    <View ref={box} style={styles.box}>
      <Text style={styles.message}>{message}</Text>
      <DetailRow label={`1 ${currency} = PHP`} value={moneyText(rate)} />
      {pesosAfter !== undefined && <DetailRow label="Vudev Balance After" value={moneyText(pesosAfter)} />}
      {currencyAfter !== undefined && (
        <DetailRow label={`${currency} Balance After`} value={moneyText(currencyAfter)} />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 24, padding: 16, borderRadius: 14, backgroundColor: Colors.colorPrimary2 },
  message: { marginBottom: 10, ...Medium.text, textAlign: 'center', color: Colors.green02 },
});
