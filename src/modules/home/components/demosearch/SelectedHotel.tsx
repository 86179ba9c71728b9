import { Image, StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../../../components/boxes';
import { Colors } from '../../../../components/Colors';
import { ImgResource } from '../../../../components/ImgResource';
import { Bold, Medium, Regular } from '../../../../components/letters';
import { Picture } from '../../../../components/Picture';
import type { DemoLodgingRow } from './demoData';

export function SelectedHotel({ selected }: { selected: DemoLodgingRow }) {
  return (
    <>
      <View style={styles.panel}>
        <Image source={ImgResource.get(selected.image)} style={styles.picture} />
        <View style={styles.summary}>
          <Text style={styles.name} numberOfLines={1}>
            {selected.name}
          </Text>
          <View style={styles.row}>
            <Picture name="location" style={styles.pin} />
            <Text style={styles.label}>{selected.location}</Text>
          </View>
        </View>
      </View>
      <Text role="heading" style={styles.heading}>
        Details
      </Text>
      <View style={styles.detail}>
        <Text style={[styles.label, styles.left]}>Location</Text>
        <Text style={[styles.value, styles.right]}>{selected.location2}</Text>
      </View>
      <View style={styles.detail}>
        <Text style={[styles.label, styles.left]}>Available Rooms</Text>
        <Text style={[styles.value, styles.right, styles.rooms]}>3 rooms</Text>
      </View>
      <View style={styles.detail}>
        <Text style={[styles.label, styles.left]}>Ratings</Text>
        <View style={[styles.row, styles.right]}>
          <Text style={styles.value}>{selected.rating}</Text>
          <Image source={ImgResource.get('star_rating')} style={styles.star} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  panel: { height: 350, backgroundColor: Colors.bg9 },
  picture: { width: '100%', height: '80%' },
  summary: { height: '20%', justifyContent: 'center', paddingHorizontal: 20 },
  name: { ...Bold.title, color: Colors.text12 },
  row: inRow,
  pin: { width: 12, height: 12, marginRight: 4 },
  heading: { marginTop: 24, paddingHorizontal: 20, ...Medium.title, color: Colors.text12 },
  detail: { flexDirection: 'row', marginTop: 14, paddingHorizontal: 20 },
  left: { width: '30%' },
  right: { width: '70%' },
  label: { ...Regular.text, color: Colors.text9 },
  value: { ...Medium.text, color: Colors.text12 },
  rooms: { color: Colors.green02 },
  star: { width: 12, height: 12, marginLeft: 5 },
});
