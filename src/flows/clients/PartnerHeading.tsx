import { Image, StyleSheet } from 'react-native';

import { ImgResource, type PictureKey } from '../../components/ImgResource';
import { PageHeading } from '../../components/PageHeading';

/** Says through whom the money goes. */
export function PartnerHeading({ title, logo }: { title: string; logo: PictureKey }) {
  return (
    <PageHeading title={title}>
      <Image source={ImgResource.get(logo)} style={styles.logo} resizeMode="contain" />
    </PageHeading>
  );
}

const styles = StyleSheet.create({ logo: { width: 44, height: 44 } });
