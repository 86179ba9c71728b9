import { Image, StyleSheet, Text } from 'react-native';

import { Colors } from '../../../components/Colors';
import { Bold, Regular } from '../../../components/letters';
import { Pressable } from '../../../platform/Pressable';
import { productPicture, type ShopProduct } from '../requests';

interface ProductItemProps {
  item: ShopProduct;
  columns: number;
  onPress: () => void;
}

export function ProductItem({ item, columns, onPress }: ProductItemProps) {
  return (
    // A last row that isn't full keeps its tiles as wide as the others.
    <Pressable role="button" style={[styles.tile, { maxWidth: `${95 / columns}%` }]} onPress={onPress}>
      <Image source={productPicture(item.product_code)} style={styles.picture} resizeMode="contain" />
      <Text style={styles.price}>{item.price && `PHP ${item.price}`}</Text>
      <Text style={styles.name} numberOfLines={2}>
        {item.product_name}
      </Text>
      <Text style={styles.code} numberOfLines={1}>
        {item.product_code}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, padding: 8, borderWidth: 1, borderColor: Colors.border2, borderRadius: 16 },
  picture: { width: '100%', height: 100 },
  price: { marginTop: 6, ...Bold.text, color: Colors.colorPrimary },
  name: { minHeight: 32, ...Regular.note, lineHeight: 17, color: Colors.text12 },
  code: { marginTop: 2, ...Regular.note, color: Colors.text13 },
});
