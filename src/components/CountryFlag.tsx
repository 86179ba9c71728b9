import { Image, StyleSheet } from 'react-native';

import { path } from '../api/path';
import { AppConfig } from '../AppConfig';

/** A country's flag, by its two-letter code. */
export function CountryFlag({ country }: { country: string }) {
  return <Image source={flagOf(country)} style={styles.flag} resizeMode="contain" />;
}

const flagOf = (country: string) => ({ uri: AppConfig.urlflags + path`/png/${country}` });

const styles = StyleSheet.create({
  flag: { width: 18, height: 18, marginRight: 8 },
});
