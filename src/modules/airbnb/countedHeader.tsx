import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, Text, View } from 'react-native';

import { BackButton } from '../../components/BackButton';
import { inRow } from '../../components/boxes';
import { Colors } from '../../components/Colors';
import { Medium } from '../../components/letters';
import { headerTitle } from '../../components/stack/screenOptions';
import { NavigationService } from '../../navigation/NavigationService';

export const paleHeader = '#eee';

/** A pale header with an icon at its end, on which a sample count stands. */
export const countedHeader = (icon: 'shopping-cart' | 'comment'): StackNavigationOptions => ({
  headerStyle: { backgroundColor: paleHeader },
  headerTitle: headerTitle('#444'),
  headerLeft: () => <BackButton color="#444" onPress={NavigationService.goBack} />,
  headerRight: () => (
    <View style={styles.end}>
      <MaterialIcons name={icon} size={26} color="#555" />
      <Text style={styles.count}>2</Text>
    </View>
  ),
});

const styles = StyleSheet.create({
  end: { ...inRow, marginRight: 16 },
  count: {
    width: 20,
    height: 20,
    marginLeft: -6,
    marginBottom: 16,
    borderRadius: 10,
    overflow: 'hidden',
    ...Medium.note,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.white,
    backgroundColor: Colors.red,
  },
});
