import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { CancelConfirmation } from '../../../components/dialogs/CancelConfirmation';
import { Regular } from '../../../components/letters';
import type { Market } from '../Market';

/** Greets whoever opens the search with what a change of mind costs. */
export function FeeNotice({ market: { hasSession, rebookingFee } }: { market: Market }) {
  const [isOpen, setIsOpen] = useState(true);
  const fees = [
    ['250Php per pax/way', 'REFUND'],
    [`${rebookingFee} per pax/way`, 'REBOOK'],
  ];
  const first = hasSession ? 2 : 1;
  return (
    <CancelConfirmation
      visible={isOpen}
      title="NOTE"
      titleStyle={styles.title}
      onClose={() => setIsOpen(false)}
    >
      <View style={styles.lines}>
        {hasSession && (
          <Text style={styles.line}>
            1. Please be advised that your booking session will expire within 10 minutes. Your Booking session
            will start after flight/s searching.
          </Text>
        )}
        {fees.map(([fee, occasion], index) => (
          <Text key={occasion} style={styles.line}>
            {`${first + index}. A Service Fee of `}
            <Text style={styles.strong}>{fee}</Text> will be charged for every successful{' '}
            <Text style={styles.strong}>{occasion}</Text> transaction.
          </Text>
        ))}
      </View>
    </CancelConfirmation>
  );
}

const styles = StyleSheet.create({
  title: { color: Colors.error },
  lines: { gap: 10, marginVertical: 16 },
  line: { ...Regular.note, lineHeight: 18, color: Colors.colorPrimary },
  strong: { fontFamily: 'Poppins-Medium', color: Colors.error },
});
