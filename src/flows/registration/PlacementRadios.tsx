import { useId } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../components/Colors';
import { FieldMessage } from '../../components/inputs/FieldMessage';
import type { Field } from '../../forms/Form';
import { useSight } from '../../forms/sight';
import { PlacementRadio } from './PlacementRadio';
import type { Registration } from './registration';

/** Chooses the side of the upline. */
export function PlacementRadios({ ref, value, error, onChangeText }: Field<Registration['position']>) {
  const sight = useSight(ref);
  const messageId = useId();
  return (
    <View ref={sight} role="radiogroup" aria-label="Placement" aria-describedby={messageId}>
      <Text aria-hidden style={styles.label}>
        Placement
      </Text>
      <View style={styles.row}>
        <PlacementRadio label="Left" isActive={value === 'L'} onPress={() => onChangeText('L')} />
        <PlacementRadio label="Right" isActive={value === 'R'} onPress={() => onChangeText('R')} />
      </View>
      <FieldMessage id={messageId} message={error} style={styles.message} />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: 25, fontFamily: 'Poppins-Medium', fontSize: 13, color: Colors.yellow1 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  message: { textAlign: 'center' },
});
