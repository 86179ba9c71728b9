import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { inRow } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { FloatingBackButton } from '../../../components/FloatingBackButton';
import { Bold, Medium, Regular } from '../../../components/letters';
import { Picture } from '../../../components/Picture';
import { productPicture } from '../requests';

/** A sample of what buying a product will look like. */
export default function AddtoCart() {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.page, { paddingTop: top + 50, paddingBottom: bottom + 24 }]}
    >
      <View style={styles.box}>
        <FloatingBackButton />
        <Image source={productPicture('VS-GFT09')} style={styles.picture} resizeMode="contain" />
        <View style={styles.icons}>
          <Picture name="bag" style={styles.icon} />
          <Picture name="share" style={styles.icon} />
        </View>
      </View>
      <Text style={styles.price}>PHP 4,020.02</Text>
      <Text style={styles.name}>Starter Package</Text>

      <Text role="heading" style={styles.heading}>
        Product Details
      </Text>
      {['Description', 'Code', 'Weight'].map((label) => (
        <Row key={label} label={label} value={label} />
      ))}

      <View style={styles.row}>
        <Text role="heading" style={styles.heading}>
          Purchase Item
        </Text>
        <Text style={styles.stocks}>Only 2 stocks left**</Text>
      </View>
      <View style={styles.order}>
        <View style={[styles.row, styles.quantity]}>
          <Text style={styles.label}>Quantity</Text>
          <View style={styles.steps}>
            <Picture name="blueIcon" style={styles.icon} />
            <Text style={styles.value}>3</Text>
            <Picture name="blueIcon" style={styles.icon} />
          </View>
        </View>
        <Row label="Total Discounted Amount" value="PHP 12,060.06" />
        <Row label="Total GC Amount" value="12,060.06" />
        <Row label="Total PV" value="12,060.06" />
      </View>
    </ScrollView>
  );
}

function Row({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { paddingHorizontal: 20 },
  box: { height: 250, borderWidth: 1, borderColor: Colors.border2, borderRadius: 20 },
  picture: { width: '100%', height: '100%' },
  icons: { position: 'absolute', top: 24, right: 20, flexDirection: 'row', gap: 16 },
  icon: { width: 24, height: 24 },
  price: { marginTop: 16, ...Bold.page, color: Colors.colorPrimary },
  name: { ...Medium.title, color: Colors.text12 },
  heading: { marginTop: 20, ...Medium.title, color: Colors.text12 },
  row: { minHeight: 40, ...inRow, justifyContent: 'space-between' },
  stocks: { marginTop: 20, ...Regular.note, color: Colors.error },
  order: { marginTop: 12, padding: 12, borderRadius: 16, backgroundColor: Colors.bg6 },
  quantity: { paddingHorizontal: 12, borderRadius: 12, backgroundColor: Colors.white },
  steps: { ...inRow, gap: 14 },
  label: { ...Regular.text, color: Colors.text9 },
  value: { ...Medium.text, color: Colors.text12 },
});
