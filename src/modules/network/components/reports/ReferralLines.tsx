import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { Medium, Regular } from '../../../../components/letters';
import type { ReportRow } from '../../requests/reports';

/** Somebody whom the member has brought into the network. */
export function ReferralLines({ row: { fullname, regcode = '', entry_date = '' } }: { row: ReportRow }) {
  return (
    <>
      <Text style={styles.name}>{fullname}</Text>
      <Text style={styles.detail}>{`Regcode: ${regcode}`}</Text>
      <Text style={styles.detail}>{`Entry Date: ${entry_date}`}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  name: { marginBottom: 4, ...Medium.text, color: Colors.text12 },
  detail: { ...Regular.note, lineHeight: 18, textAlign: 'right', color: Colors.text9 },
});
