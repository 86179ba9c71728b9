import { Image, StyleSheet, View } from 'react-native';

import { ImgResource } from '../ImgResource';
import { FloatingInput, type TextFieldProps } from './FloatingInput';

/** A field to search by. */
export function AnimatedInput1(props: TextFieldProps) {
  const search = (
    <View style={styles.search}>
      <Image source={ImgResource.get('search')} style={styles.picture} resizeMode="contain" />
    </View>
  );
  return <FloatingInput {...props} accessory={search} />;
}

const styles = StyleSheet.create({
  search: { marginRight: 10, pointerEvents: 'none' },
  picture: { width: 22, height: 22 },
});
