import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton } from '../../../components/BackButton';
import { Colors, Size } from '../../../components/Colors';
import { Heading } from '../../../components/Heading';
import { ImgResource } from '../../../components/ImgResource';
import { NavigationService } from '../../../navigation/NavigationService';
import { ProductList } from './ProductList';

export default function Shop() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <BackButton onPress={NavigationService.goBack} />
        <Heading style={styles.title}>MLM Shop</Heading>
        <Image source={ImgResource.get('velmorashop')} style={styles.icon} resizeMode="contain" />
        <Image source={ImgResource.get('search')} style={styles.icon} resizeMode="contain" />
      </View>
      <ProductList />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  header: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 20 },
  title: { flex: 1, fontFamily: 'Poppins-Medium', fontSize: Size.page, color: Colors.text12 },
  icon: { width: 24, height: 24 },
});
