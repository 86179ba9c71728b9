import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton } from '../../../components/BackButton';
import { Colors, Medium } from '../../../components/Colors';
import { Heading } from '../../../components/Heading';
import { Picture } from '../../../components/Picture';
import { NavigationService } from '../../../navigation/NavigationService';
import { ProductList } from './ProductList';

export default function Shop() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <BackButton onPress={NavigationService.goBack} />
        <Heading style={styles.title}>MLM Shop</Heading>
        <Picture name="velmorashop" style={styles.icon} />
        <Picture name="search" style={styles.icon} />
      </View>
      <ProductList />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  header: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 20 },
  title: { flex: 1, ...Medium.page, color: Colors.text12 },
  icon: { width: 24, height: 24 },
});
