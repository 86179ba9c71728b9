import { StyleSheet, View } from 'react-native';

import { Checkbox } from '../../../../components/inputs/Checkbox';
import { SectionHeading } from '../../../../components/SectionHeading';
import { useKept } from '../../../../forms/useKept';
import { textScale } from '../../../../platform/textScale';

const amenities = [
  'Heater/Aircon',
  'Free Breakfast',
  'Mountain Scenary',
  'Free Parking',
  'TV',
  'WI-FI',
  'Pets Allowed',
];

/** The network has no place for them yet: they aren't sent. */
export function Amenities() {
  const [ticked, setTicked] = useKept<Record<string, boolean>>('amenities', {});
  return (
    <>
      <SectionHeading title="What to look forward to" />
      <View style={styles.boxes}>
        {amenities.map((amenity) => (
          <View key={amenity} style={styles.box}>
            <Checkbox
              label={amenity}
              value={ticked[amenity] ?? false}
              onChange={(isTicked) => setTicked({ ...ticked, [amenity]: isTicked })}
            />
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', flexWrap: 'wrap' },
  // In large letters, the words need the whole width.
  box: { width: textScale > 1.1 ? '100%' : '50%' },
});
