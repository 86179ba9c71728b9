import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { centred } from './boxes';
import { Colors } from './Colors';
import { pictures } from './ImgResource';

/** The country where the money or the load goes, or a sign for what is done. */
export type Mark = keyof typeof countries | ComponentProps<typeof MaterialIcons>['name'];

/** Tells a tile from others with its picture. */
export function TileMark({ mark }: { mark: Mark }) {
  if (isCountry(mark)) return <Image source={countries[mark]} style={[styles.mark, styles.flag]} />;
  return (
    <View style={styles.mark}>
      <MaterialIcons name={mark} size={11} color={Colors.white} />
    </View>
  );
}

const countries = {
  ae: require('../assets/images/flags/ae.png'),
  hk: require('../assets/images/flags/hk.png'),
  my: require('../assets/images/flags/my.png'),
  ph: pictures.philippines(),
  qa: require('../assets/images/flags/qa.png'),
  sg: require('../assets/images/flags/sg.png'),
} satisfies Record<string, ImageSourcePropType>;

const isCountry = (mark: Mark): mark is keyof typeof countries => Object.hasOwn(countries, mark);

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    right: -7,
    bottom: -4,
    width: 19,
    height: 19,
    ...centred,
    borderWidth: 2,
    borderColor: Colors.white,
    borderRadius: 10,
    backgroundColor: Colors.colorPrimary,
  },
  flag: { backgroundColor: Colors.white },
});
