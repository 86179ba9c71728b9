import { Image, StyleSheet, Text, View, type ImageStyle } from 'react-native';

import { inRow } from '../../../../components/boxes';
import { CardStrip } from '../../../../components/CardStrip';
import { Colors } from '../../../../components/Colors';
import { ImgResource, type PictureKey } from '../../../../components/ImgResource';
import { Medium, Regular } from '../../../../components/letters';
import { Picture } from '../../../../components/Picture';
import { SectionHeading } from '../../../../components/SectionHeading';

/** The end of Home's list: sample places, and a word of thanks. */
export function LastContent() {
  return (
    <View style={styles.content}>
      <SectionHeading title="Featured Places" />
      <CardStrip>
        {places.map((place) => (
          <View key={place.title} style={styles.featured}>
            <PlaceDetails place={place} picture={styles.wide} lines={[place.location]} />
          </View>
        ))}
      </CardStrip>
      <SectionHeading title="Most Rated Places" />
      <CardStrip>
        {places.map((place) => (
          <View key={place.title} style={styles.rated}>
            <PlaceDetails place={place} picture={styles.tall} lines={[place.brieflocation, place.location]} />
          </View>
        ))}
      </CardStrip>
      <View style={styles.end}>
        <Text style={styles.endTitle}>Oh snap! You’re all caught up for now.</Text>
        <Text style={styles.endText}>More content here very soon.</Text>
        <Picture name="solvano" style={styles.logo} />
        <Text style={styles.endText}>
          Thank you for using <Text style={styles.app}> Solvano App! </Text>
        </Text>
      </View>
    </View>
  );
}

interface Place {
  picture: PictureKey;
  title: string;
  brieflocation: string;
  location: string;
  rating: number;
}

interface PlaceDetailsProps {
  place: Place;
  picture: ImageStyle;
  lines: string[];
}

function PlaceDetails({ place, picture, lines }: PlaceDetailsProps) {
  return (
    <>
      <Image source={ImgResource.get(place.picture)} style={picture} />
      <Text style={styles.title} numberOfLines={1}>
        {place.title}
      </Text>
      {lines.map((line) => (
        <Text key={line} style={styles.location} numberOfLines={1}>
          {line}
        </Text>
      ))}
      <View style={styles.rating}>
        <Image source={ImgResource.get('star_rating')} style={styles.star} />
        <Text style={styles.ratingText}>{place.rating}</Text>
      </View>
    </>
  );
}

const places: Place[] = [
  {
    picture: 'bora',
    title: 'Casa Marisol Beach Resort',
    brieflocation: 'Malay, Aklan',
    location: 'Station 1 Beachfront Road, Balabag',
    rating: 9.2,
  },
  {
    picture: 'savoy',
    title: 'Hotel Amihan Manila',
    brieflocation: 'Ermita, Manila',
    location: '1180 Mabini Street, Ermita',
    rating: 8.6,
  },
  {
    picture: 'hostel',
    title: 'Tala Backpackers Inn',
    brieflocation: 'El Nido, Palawan',
    location: '27 Calle Hama, Buena Suerte',
    rating: 7.9,
  },
  {
    picture: 'titlebg',
    title: 'Villa Bughaw Siargao',
    brieflocation: 'General Luna, Siargao',
    location: 'Tourism Road, Catangnan',
    rating: 9.4,
  },
];

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20 },
  featured: { width: 300 },
  rated: { width: 181, padding: 7, borderWidth: 1, borderColor: Colors.border2, borderRadius: 18 },
  wide: { width: 300, height: 200, borderRadius: 16 },
  tall: { width: 165, height: 188, borderRadius: 12 },
  title: { marginTop: 10, ...Medium.text, color: Colors.text12 },
  location: { ...Regular.note, color: Colors.text9 },
  rating: { ...inRow, marginTop: 4 },
  star: { width: 12, height: 12, marginRight: 5 },
  ratingText: { ...Medium.note, color: Colors.text12 },
  end: { alignItems: 'center', marginTop: 36 },
  endTitle: { ...Medium.text, textAlign: 'center', color: Colors.text12 },
  endText: { ...Regular.text, textAlign: 'center', color: Colors.text9 },
  logo: { width: 100, height: 100 },
  app: { fontFamily: 'Poppins-Medium', color: Colors.white, backgroundColor: Colors.colorPrimary },
});
