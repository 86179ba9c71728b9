import { StyleSheet, Text, View } from 'react-native';

import { CardStrip } from '../../../components/CardStrip';
import { Colors } from '../../../components/Colors';
import { Regular } from '../../../components/letters';
import { MoreLink } from '../../../components/MoreLink';
import { SectionHeading } from '../../../components/SectionHeading';
import { SheetScreen } from '../../../components/SheetScreen';
import { Pressable } from '../../../platform/Pressable';
import { paleHeader } from '../countedHeader';
import { navigate } from '../routes';
import { hotels } from '../samples';
import { Reviews } from './Reviews';
import { SampleCard } from './SampleCard';

const figures = [
  { Views: '20', Comments: '50', Rating: '9.2', Inquiries: '12' },
  { Properties: '3', Available: '11', Occupied: '0' },
];

export default function Dashboard() {
  return (
    <SheetScreen color={paleHeader}>
      {figures.map((row, index) => (
        <View key={index} style={styles.row}>
          {Object.entries(row).map(([label, figure]) => {
            const isOpen = label === 'Properties';
            return (
              <Pressable
                key={label}
                role={isOpen ? 'button' : undefined}
                aria-label={label}
                disabled={!isOpen}
                dim={0.7}
                style={styles.tile}
                onPress={() => navigate('PropertyScreen')}
              >
                <Text style={styles.figure}>{figure}</Text>
                <Text style={styles.label}>{label}</Text>
              </Pressable>
            );
          })}
        </View>
      ))}
      <Heading title="Recent Comments" />
      <Reviews />
      {['My Properties', 'Available Spaces', 'Occupied'].map((title) => (
        <View key={title}>
          <Heading title={title} />
          <CardStrip>
            {hotels.map((hotel) => (
              <SampleCard
                key={hotel.title}
                isSmall
                item={hotel}
                lines={[hotel.brieflocation, `Rating: ${hotel.rating}  3,982 reviews`]}
                onPress={() => navigate('BookingHotelDetails', { hotel })}
              />
            ))}
          </CardStrip>
        </View>
      ))}
    </SheetScreen>
  );
}

/** There are no longer lists to lead to yet. */
const Heading = ({ title }: { title: string }) => (
  <SectionHeading title={title}>
    <MoreLink label="View All" onPress={() => {}} />
  </SectionHeading>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  tile: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 12,
    borderRadius: 14,
    backgroundColor: Colors.colorPrimary2,
  },
  figure: { fontFamily: 'Poppins-Bold', fontSize: 20, color: Colors.colorPrimary },
  label: { ...Regular.note, color: Colors.text9 },
});
