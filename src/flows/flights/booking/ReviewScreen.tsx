import { StyleSheet, View } from 'react-native';

import { ReadOnlyField } from '../../../components/ReadOnlyField';
import { SectionHeading } from '../../../components/SectionHeading';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { NavigationService } from '../../../navigation/NavigationService';

export type Row = readonly [label: string, value: string | undefined];

interface ReviewScreenProps {
  heading: string;
  records: readonly { title?: string; rows: readonly Row[] }[];
  /** The way on, and what the way back is called beside it. Without one, the screen only leads back. */
  next?: { label: string; open: () => void; editLabel: string };
}

/** Shows records as they were entered. */
export function ReviewScreen({ heading, records, next }: ReviewScreenProps) {
  const { goBack } = NavigationService;
  return (
    <SheetScreen
      heading={heading}
      foot={
        next ? (
          <StepButtons label={next.label} onNext={next.open} onCancel={goBack} cancelLabel={next.editLabel} />
        ) : (
          <StepButtons label="Back" onNext={goBack} />
        )
      }
    >
      {records.map(({ title, rows }, index) => (
        <View key={index} style={styles.record}>
          {title && <SectionHeading title={title} />}
          {rows.map(([label, value]) => (
            <ReadOnlyField key={label} label={label} value={value} />
          ))}
        </View>
      ))}
    </SheetScreen>
  );
}

const styles = StyleSheet.create({ record: { marginBottom: 24 } });
