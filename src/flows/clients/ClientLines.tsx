import { StyleSheet, View } from 'react-native';

import { MoreLink } from '../../components/MoreLink';
import { ReadOnlyField } from '../../components/ReadOnlyField';
import { SectionHeading } from '../../components/SectionHeading';
import type { Person } from './person';

interface ClientLinesProps {
  person: Person;
  name?: string;
  /** for partners whose clerks know their clients by it */
  id?: string;
  hasTitle?: boolean;
  /** opens the client's summary */
  onMore?: () => void;
}

/** Reminds the member of a client who was chosen before. */
export function ClientLines({ person, name, id, hasTitle, onMore }: ClientLinesProps) {
  return (
    <View style={styles.box}>
      {hasTitle && <SectionHeading title={`${person} Details`} />}
      {id !== undefined && <ReadOnlyField label={`${person} ID`} value={id} />}
      <ReadOnlyField label={`${person} Name`} value={name} />
      {onMore && <MoreLink label="View more details" onPress={onMore} />}
    </View>
  );
}

const styles = StyleSheet.create({ box: { marginBottom: 8 } });
