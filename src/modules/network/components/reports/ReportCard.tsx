import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRecyclingState } from '@shopify/flash-list';
import { StyleSheet, Text } from 'react-native';

import { inRow } from '../../../../components/boxes';
import { Colors } from '../../../../components/Colors';
import { Medium } from '../../../../components/letters';
import { RecordCard } from '../../../../components/RecordCard';
import { Pressable } from '../../../../platform/Pressable';
import { isSecondTap } from '../../../../platform/strayTap';
import type { ReportRow } from '../../requests/reports';

/** Some lines show only while their card is open, or closed. */
export type ReportLine = readonly [label: string, key: string, when?: 'open' | 'closed'];

interface ReportCardProps {
  title: string;
  lines: readonly ReportLine[];
  row: ReportRow;
}

/** A record of a report, line by line. Where some lines are for an open card only, it can be opened. */
export function ReportCard({ title, lines, row }: ReportCardProps) {
  // The list draws other records with the same cards.
  const [isOpen, setIsOpen] = useRecyclingState(false, [row]);
  const hidden = isOpen ? 'closed' : 'open';
  const shown = lines.filter(([, , when]) => when !== hidden);
  return (
    <RecordCard title={title} rows={shown.map(([label, key]) => [label, row[key]])}>
      {lines.some(([, , when]) => when) && (
        <Pressable
          role="button"
          aria-expanded={isOpen}
          style={styles.toggle}
          onPress={() => !isSecondTap() && setIsOpen(!isOpen)}
        >
          <Text style={styles.label}>{isOpen ? 'Collapse details' : 'View more details'}</Text>
          <MaterialIcons
            name={isOpen ? 'expand-less' : 'expand-more'}
            size={20}
            color={Colors.colorPrimary}
          />
        </Pressable>
      )}
    </RecordCard>
  );
}

const styles = StyleSheet.create({
  toggle: { minHeight: 44, ...inRow, justifyContent: 'center', gap: 4, marginBottom: -12 },
  label: { ...Medium.text, color: Colors.colorPrimary },
});
