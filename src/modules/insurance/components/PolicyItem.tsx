import { Image, StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../../components/boxes';
import { CardLink } from '../../../components/CardLink';
import { Colors } from '../../../components/Colors';
import { ImgResource } from '../../../components/ImgResource';
import { Medium, Size } from '../../../components/letters';
import { Picture } from '../../../components/Picture';
import type { Offer } from '../Insurer';

interface PolicyItemProps {
  offer: Offer;
  isChosen: boolean;
  isWide: boolean;
  link: string;
  onPressLink: () => void;
}

/** What an insurer offers, on a card. */
export function PolicyItem({ offer, isChosen, isWide, link, onPressLink }: PolicyItemProps) {
  const size = { fontSize: isWide ? 12 : 11 };
  return (
    <>
      {offer.picture && (
        <Picture name={offer.picture} style={[styles.picture, isWide && styles.widePicture]} />
      )}
      <Text style={[styles.label, isWide && styles.wideLabel]} numberOfLines={2}>
        {offer.label}
      </Text>
      <View style={styles.foot}>
        <Image source={ImgResource.get(isChosen ? 'check' : 'uncheck')} style={styles.mark} />
        <Text style={[styles.choice, size]}>{isChosen ? 'Selected' : 'Select'}</Text>
        <CardLink label={`${link}: ${offer.label}`} style={styles.link} onPress={onPressLink}>
          <Text style={[styles.linkText, size]}>{link}</Text>
          <Picture name="arrow_right" style={styles.arrow} />
        </CardLink>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { height: 40, width: '100%' },
  widePicture: { height: 60 },
  label: { marginTop: 8, ...Medium.note, textAlign: 'center', color: Colors.text12 },
  wideLabel: { fontSize: Size.text },
  foot: {
    ...inRow,
    // On the narrowest phones the link has a line of its own.
    flexWrap: 'wrap',
    columnGap: 3,
    marginTop: 10,
    marginBottom: -10,
    borderTopWidth: 1,
    borderTopColor: Colors.border2,
  },
  mark: { width: 16, height: 16 },
  choice: { flexGrow: 1, fontFamily: 'Poppins', color: Colors.text11 },
  link: { minHeight: 44, ...inRow, gap: 2 },
  linkText: { fontFamily: 'Poppins-Medium', color: Colors.colorPrimary },
  arrow: { width: 10, height: 10 },
});
