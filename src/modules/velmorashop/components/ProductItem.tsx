import { Image, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { Bold, Regular } from '../../../components/letters';
import { productPicture, type ShopProduct } from '../requests';

export function ProductItem({ item, columns }: { item: ShopProduct; columns: number }) {
  return (
    // A last row that isn't full keeps its tiles as wide as the others.
    <View style={[styles.tile, { maxWidth: `${95 / columns}%` }]}>
      <Image source={productPicture(item.product_code)} style={styles.picture} resizeMode="contain" />
      <Text style={styles.price}>{item.price && `PHP ${item.price}`}</Text>
      <Text style={styles.name} numberOfLines={2}>
        {item.product_name}
      </Text>
      <Text style={styles.code} numberOfLines={1}>
        {item.product_code}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, padding: 8, borderWidth: 1, borderColor: Colors.border2, borderRadius: 16 },
  picture: { width: '100%', height: 100 },
  price: { marginTop: 6, ...Bold.text, color: Colors.colorPrimary },
  name: { minHeight: 32, ...Regular.note, lineHeight: 17, color: Colors.text12 },
  code: { marginTop: 2, ...Regular.note, color: Colors.text13 },
});
