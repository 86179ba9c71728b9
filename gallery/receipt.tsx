import { StyleSheet, View } from 'react-native';

import { Colors } from '../src/components/Colors';
import { ReceiptCard } from '../src/flows/payment/ReceiptCard';

export function ReceiptPage() {
  return (
    <View style={styles.page}>
      <ReceiptCard
        badge="GCash"
        headline="Sucessfully sent!!"
        rows={[
          ['Sent to', 'Maria Clara De Los Santos-Villanueva (GCASH)'],
          ['Destination', '09171234567'],
          ['Total Amount', 'PHP 1,250,000.00'],
        ]}
        note="New balance: PHP 15,320.75"
        number="VP7299999999"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.colorPrimary },
});
