import { Image, StyleSheet } from 'react-native';

import { path } from '../api/path';
import { AppConfig } from '../AppConfig';

/** A country's flag, by its two-letter code. */
export function CountryFlag({ country }: { country: string }) {
  const uri = AppConfig.urlflags + path`/png/${country}`;
  return <Image source={{ uri }} style={styles.flag} resizeMode="contain" />;
}

const styles = StyleSheet.create({
  flag: { width: 18, height: 18, marginRight: 8 },
});
