import { StyleSheet } from 'react-native';

import type { PictureKey } from '../../components/ImgResource';
import { PageHeading } from '../../components/PageHeading';
import { Picture } from '../../components/Picture';

/** Says through whom the money goes. */
export function PartnerHeading({ title, logo }: { title: string; logo: PictureKey }) {
  return (
    <PageHeading title={title}>
      <Picture name={logo} style={styles.logo} />
    </PageHeading>
  );
}

const styles = StyleSheet.create({ logo: { width: 44, height: 44 } });
