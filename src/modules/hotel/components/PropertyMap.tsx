import { StyleSheet } from 'react-native';

import { StreetMap } from '../../../components/StreetMap';
import { positionOf, type HotelProperty } from '../records';

export function PropertyMap({ item }: { item: HotelProperty }) {
  const centre = positionOf(item);
  if (!centre) return null;
  return (
    <StreetMap centre={centre} span={[0.00922, 0.0221]} marker={item.property_name} style={styles.map} />
  );
}

const styles = StyleSheet.create({
  map: { height: 220, marginTop: 12, borderRadius: 16, overflow: 'hidden' },
});
