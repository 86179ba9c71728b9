import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { Button } from '../../../components/Button';
import { SheetScreen } from '../../../components/SheetScreen';
import { paleHeader } from '../countedHeader';
import { navigate } from '../routes';
import { hotels, rooms, type SampleHotel, type SampleRoom } from '../samples';
import { styles } from '../styles';
import { Lines } from './Lines';
import { SampleCard } from './SampleCard';

export const SearchResults = listOf(hotels, {
  top: (
    <>
      <Text style={styles.header}>Near me</Text>
      <View style={styles.row}>
        <Lines texts={['Checkin date', 'Checkout date']} />
      </View>
    </>
  ),
  lines: hotelLines,
  open: (hotel) => navigate('BookingHotelDetails', { hotel }),
});

export const SelectRoom = listOf(rooms, {
  color: paleHeader,
  lines: ({ price }) => [`Php ${price}`],
  open: (room) => navigate('RoomDetails', { room }),
  buttons: (room) => {
    const pay = () => navigate('PaymentDetails', { room });
    return (
      <View style={[styles.row, styles.field]}>
        <Button label="Book" style={styles.halfbtn1} onPress={pay} />
        <Button label="Add to Cart" style={styles.halfbtn2} onPress={pay} />
      </View>
    );
  },
});

export const Properties = listOf(hotels, {
  top: (
    <Button
      label="ADD NEW PROPERTY"
      style={styles.fullmetalbtn1}
      onPress={() => navigate('AddPropertyScreen')}
    />
  ),
  lines: hotelLines,
  open: () => navigate('EditPropertyScreen'),
});

export const Rooms = listOf(rooms, {
  top: (
    <Button label="ADD NEW ROOMS" style={styles.fullmetalbtn1} onPress={() => navigate('AddRoomScreen')} />
  ),
  lines: ({ price, rating }) => [String(price), `Rating: ${rating}  3,982 reviews`],
  open: () => navigate('EditRoomScreen'),
});

interface SampleList<Row> {
  /** of the header */
  color?: string;
  top?: ReactNode;
  /** what a card says of its row */
  lines: (row: Row) => string[];
  open: (row: Row) => void;
  /** stand under the card */
  buttons?: (row: Row) => ReactNode;
}

function listOf<Row extends SampleHotel | SampleRoom>(
  rows: readonly Row[],
  { color, top, lines, open, buttons }: SampleList<Row>,
) {
  return function SampleListScreen() {
    return (
      <SheetScreen color={color}>
        {top}
        <View style={styles.whiteBox}>
          <Lines texts={['Filters', 'Price', 'Sort']} />
        </View>
        {rows.map((row) => (
          <View key={row.title} style={styles.pinkyBox}>
            <SampleCard item={row} lines={lines(row)} onPress={() => open(row)} />
            {buttons?.(row)}
          </View>
        ))}
      </SheetScreen>
    );
  };
}

function hotelLines({ brieflocation, rating }: SampleHotel) {
  return [brieflocation, `Rating: ${rating}  3,982 reviews`];
}
