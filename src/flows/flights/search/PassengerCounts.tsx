import { StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { CounterRow } from '../../../components/CounterRow';
import { Checkbox } from '../../../components/inputs/Checkbox';
import { Medium, Regular } from '../../../components/letters';
import { Picture } from '../../../components/Picture';
import { less, more, totalOf, type Counts } from './counts';

interface PassengerCountsProps {
  counts: Counts;
  onChange: (counts: Counts) => void;
  /** Missing where seniors fly like all adults. */
  seniors?: { isOn: boolean; onChange: (isOn: boolean) => void };
}

/** Counts who flies. Seniors fly among themselves. */
export function PassengerCounts({ counts, onChange, seniors }: PassengerCountsProps) {
  const shown = seniors?.isOn ? rows.slice(0, 1) : rows;
  const handler = (changed: Counts | undefined) => changed && (() => onChange(changed));
  return (
    <View style={styles.box}>
      <View style={styles.top}>
        <Picture name="profileFlight" style={styles.icon} />
        <Text style={styles.title}>Total Passenger</Text>
        <Text style={[styles.title, styles.total]}>{totalOf(counts)}</Text>
      </View>
      <Text style={styles.note}>Max of 9 passengers</Text>
      {seniors && (
        <Checkbox
          label="Senior Citizen"
          hint="60 years old above"
          value={seniors.isOn}
          onChange={seniors.onChange}
        />
      )}
      {shown.map(({ kind, label, hint }) => (
        <CounterRow
          key={kind}
          label={label}
          hint={hint}
          count={counts[kind]}
          onLess={handler(less(counts, kind))}
          onMore={handler(more(counts, kind))}
        />
      ))}
    </View>
  );
}

const rows = [
  { kind: 'adult', label: 'Adult', hint: '12 years old above' },
  { kind: 'children', label: 'Children', hint: '2-11 years old' },
  { kind: 'infant', label: 'Infants', hint: 'under 2 years' },
] as const;

const styles = StyleSheet.create({
  box: { marginVertical: 8, padding: 16, borderWidth: 2, borderColor: Colors.border3, borderRadius: 14 },
  top: { ...inRow, gap: 12 },
  icon: { width: 20, height: 20 },
  title: { flexShrink: 1, ...Medium.text, color: Colors.text12 },
  total: { marginLeft: 'auto' },
  note: { marginBottom: 8, ...Regular.note, color: Colors.text9 },
});
