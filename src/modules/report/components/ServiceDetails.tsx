import { useId } from 'react';
import { StyleSheet, View } from 'react-native';

import { DetailRow } from '../../../components/DetailRow';
import { DialogButton } from '../../../components/dialogs/DialogButton';
import { DialogButtons } from '../../../components/dialogs/DialogButtons';
import { DialogCard } from '../../../components/dialogs/DialogCard';
import { dayText } from '../../../manila';
import { totalOf } from '../entry';
import type { ReportEntry } from '../requests';

interface ServiceDetailsProps {
  item: ReportEntry;
  onClose: () => void;
}

/** All figures of one past transaction, as the server told them. */
export function ServiceDetails({ item, onClose }: ServiceDetailsProps) {
  const rowsId = useId();
  const rows = {
    'Tracking Number': item.trackingNumber,
    'Transaction Type': item.transType,
    'Date & Time': dayText(item.createdAt, 'YYYY-MM-DD hh:mm:ss A'),
    Amount: item.amount,
    Charge: item.charge,
    Income: item.income,
    'Total Amount': totalOf(item),
    'Balance Before': item.balanceBefore,
    'Balance After': item.balanceAfter,
  };
  return (
    <DialogCard
      visible
      title=""
      label={`Tracking Number: ${item.trackingNumber ?? ''}`}
      describedBy={rowsId}
      onBack={onClose}
      foot={
        <DialogButtons>
          <DialogButton label="OK" onPress={onClose} />
        </DialogButtons>
      }
    >
      <View id={rowsId} style={styles.rows}>
        {Object.entries(rows).map(([label, value]) => (
          <DetailRow key={label} label={label} value={value} isTotal={label === 'Total Amount'} />
        ))}
      </View>
    </DialogCard>
  );
}

// No title stands above them.
const styles = StyleSheet.create({ rows: { alignSelf: 'stretch', paddingTop: 20 } });
