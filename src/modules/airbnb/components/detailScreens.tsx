import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { centred } from '../../../components/boxes';
import { Button } from '../../../components/Button';
import { Colors } from '../../../components/Colors';
import { Heading } from '../../../components/Heading';
import { ImgResource } from '../../../components/ImgResource';
import { Medium } from '../../../components/letters';
import { SectionHeading } from '../../../components/SectionHeading';
import { NavigationService } from '../../../navigation/NavigationService';
import { useParams } from '../../../navigation/useParams';
import { Pressable } from '../../../platform/Pressable';
import { navigate, type AirBnbRoutes } from '../routes';
import { hotels, rooms, type SampleHotel, type SampleRoom } from '../samples';
import { styles as shared } from '../styles';
import { Lines } from './Lines';
import { ParallaxPage } from './ParallaxPage';
import { Reviews } from './Reviews';

export function HotelDetails() {
  const { hotel = hotels[0] } = useParams<AirBnbRoutes['BookingHotelDetails']>();
  return (
    <DetailPage
      item={hotel}
      button={
        <Pressable
          role="button"
          dim={0.8}
          style={[styles.check, shared.fullmetalbtn1]}
          onPress={() => navigate('SelectRoom')}
        >
          <Text style={styles.checkLabel}>CHECK AVAILABILITY </Text>
          <Text style={styles.discount}>-36% TODAY!</Text>
        </Pressable>
      }
      facts={
        <>
          <Place text={hotel.brieflocation} />
          <Lines texts={[hotel.location, `Rating: ${hotel.rating}`]} />
        </>
      }
    >
      <Place text="Location" />
      <Image source={ImgResource.get('surroundings')} style={styles.map} resizeMode="cover" />
      <SectionHeading title="Landmarks" />
      <Lines texts={['Landmark A', 'Landmark B', 'Landmark C']} />
    </DetailPage>
  );
}

export function RoomDetails() {
  const { room = rooms[0] } = useParams<AirBnbRoutes['RoomDetails']>();
  return (
    <DetailPage
      item={room}
      button={
        <Button
          label="BOOK NOW"
          style={shared.fullmetalbtn2}
          onPress={() => navigate('PaymentDetails', { room })}
        />
      }
      facts={
        <>
          <View style={shared.whiteBox}>
            <Lines texts={['Bed Details', 'Free Breakfast']} />
          </View>
          <Lines texts={[`Rating: ${room.rating}`, `Price: ${room.price}`]} />
        </>
      }
    >
      <SectionHeading title="Room Details" />
      <Lines texts={['With Parking', 'Express Checkin', 'Free Wifi Available']} />
    </DetailPage>
  );
}

interface DetailPageProps {
  item: SampleHotel | SampleRoom;
  button: ReactNode;
  facts: ReactNode;
  /** below what travelers say */
  children: ReactNode;
}

function DetailPage({ item, button, facts, children }: DetailPageProps) {
  return (
    <ParallaxPage
      top={<Image source={ImgResource.get(item.picture)} style={styles.picture} resizeMode="cover" />}
    >
      {button}
      <Heading style={shared.header}>{item.title}</Heading>
      {facts}
      <SectionHeading title="What travelers say" />
      <Reviews />
      {children}
      <SectionHeading title="Have a question?" />
      <Button label="Contact Property" style={styles.contact} onPress={NavigationService.goBack} />
    </ParallaxPage>
  );
}

function Place({ text }: { text: string }) {
  return (
    <View style={shared.row}>
      <MaterialIcons name="place" size={22} color={Colors.colorPrimary} />
      <Text style={shared.text2}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  map: { width: '100%', height: 180, borderRadius: 16 },
  contact: { backgroundColor: Colors.black },
  check: {
    minHeight: 56,
    flexDirection: 'row',
    flexWrap: 'wrap',
    ...centred,
    gap: 6,
    padding: 8,
    borderRadius: 12,
  },
  checkLabel: { ...Medium.title, color: Colors.white },
  discount: {
    paddingHorizontal: 8,
    borderRadius: 6,
    overflow: 'hidden',
    fontFamily: 'Poppins-Medium',
    fontSize: 13,
    lineHeight: 24,
    color: Colors.white,
    backgroundColor: Colors.error,
  },
});
