import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { SectionHeading } from '../../../components/SectionHeading';
import { styles as shared } from '../styles';

const searches = [
  ['Quezon', 'July 10, 2022'],
  ['Malabon', 'July 9, 2022'],
  ['Caloocan', 'July 8, 2022'],
] as const;

export function LastSearch() {
  return (
    <>
      <SectionHeading title="Last Search" />
      {searches.map(([place, date]) => (
        <View key={place} style={[shared.row, styles.search]}>
          <MaterialIcons name="place" size={20} color={Colors.text13} />
          <Text style={[shared.text2, styles.place]}>{place}</Text>
          <Text style={shared.text2}>{date}</Text>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ search: { minHeight: 40 }, place: { flex: 1 } });
