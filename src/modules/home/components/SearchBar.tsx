import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton } from '../../../components/BackButton';
import { SearchField } from '../../../components/inputs/SearchField';
import { NavigationService } from '../../../navigation/NavigationService';

export function SearchBar(props: ComponentProps<typeof SearchField>) {
  return (
    <View style={styles.bar}>
      <BackButton onPress={NavigationService.goBack} />
      <SearchField {...props} style={styles.field} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingRight: 20 },
  field: { flex: 1, marginLeft: 4 },
});
