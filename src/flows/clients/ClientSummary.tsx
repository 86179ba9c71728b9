import { StyleSheet, View } from 'react-native';

import { ReadOnlyField } from '../../components/ReadOnlyField';
import { SectionHeading } from '../../components/SectionHeading';
import { ServiceNotice } from '../../components/ServiceNotice';
import { SheetScreen } from '../../components/SheetScreen';
import { StepButtons } from '../../components/StepButtons';
import type { Person } from './person';

interface ClientSummaryProps {
  person: Person;
  /** names the service; without it the client stands alone */
  partner?: string;
  /** The form before has just registered the client. */
  isNew?: boolean;
  rows: readonly (readonly [label: string, value?: string | null])[];
  onContinue: () => void;
}

/** All that is known of a client. */
export function ClientSummary({ person, partner, isNew, rows, onContinue }: ClientSummaryProps) {
  return (
    <SheetScreen
      heading={partner ? 'Transaction Summary' : `${person} Details`}
      foot={<StepButtons label="Continue" onNext={onContinue} />}
    >
      {isNew && (
        <ServiceNotice title="Client registered">From now on, a search finds this client.</ServiceNotice>
      )}
      {partner && (
        <View style={styles.partner}>
          <ReadOnlyField label="Partner" value={partner} />
          <SectionHeading title={person} />
        </View>
      )}
      {rows.map(([label, value]) => (
        <ReadOnlyField key={label} label={label} value={value ?? ''} />
      ))}
    </SheetScreen>
  );
}

const styles = StyleSheet.create({ partner: { gap: 20 } });
