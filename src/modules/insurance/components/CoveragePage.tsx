import { Image, StyleSheet, Text, View } from 'react-native';

import type { Id } from '../../../api/answers';
import { inRow } from '../../../components/boxes';
import { ChoiceList } from '../../../components/ChoiceList';
import { Colors } from '../../../components/Colors';
import { ImgResource } from '../../../components/ImgResource';
import { Medium, Regular } from '../../../components/letters';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import type { Way } from '../../../components/useSteps';
import { showAlert } from '../../../platform/alert';
import type { Offer } from '../Insurer';
import { navigate } from '../routes';
import { ProductBox } from './ProductBox';

interface CoveragePageProps extends Partial<Way> {
  policy?: Id;
  coverages?: readonly Offer[];
  chosen?: Offer;
  onChoose?: (coverage: Offer) => void;
}

/** Offers a policy's coverages. */
export function CoveragePage({
  policy = '',
  coverages = [],
  chosen,
  onChoose = () => {},
  onNext = () => {},
  onBack = () => navigate('Insurance'),
}: CoveragePageProps) {
  return (
    <SheetScreen
      list={
        <ChoiceList
          label="Choose Coverage"
          rows={coverages}
          idOf={({ id }) => id}
          chosen={chosen}
          onChoose={onChoose}
        >
          {({ id, label }) => (
            <View style={styles.row}>
              <Image
                source={ImgResource.get(id === chosen?.id ? 'shaded' : 'unshaded')}
                style={styles.mark}
              />
              <Text style={styles.name}>{label}</Text>
            </View>
          )}
        </ChoiceList>
      }
      foot={
        <StepButtons
          onNext={() => (chosen ? onNext() : showAlert('Error!', 'Please choose preferred Coverage.'))}
          onCancel={onBack}
        />
      }
    >
      <ProductBox picture="fpgicon" name={`Policy # ${policy}`} />
      <Text style={styles.caption}>Choose Coverage</Text>
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  caption: { marginTop: 16, ...Medium.text, color: Colors.text12 },
  row: { ...inRow, gap: 12 },
  mark: { width: 20, height: 20 },
  name: { flex: 1, ...Regular.text, color: Colors.text12 },
});
