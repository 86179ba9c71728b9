import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Loading } from '../../../components/Loading';
import type { PictureKey } from '../../../components/ImgResource';
import { SheetScreen } from '../../../components/SheetScreen';
import { ProductBox } from './ProductBox';

interface DetailsPageProps {
  picture?: PictureKey;
  name?: string;
  isLoading?: boolean;
  children: ReactNode;
}

export function DetailsPage({ picture, name = '', isLoading, children }: DetailsPageProps) {
  return (
    <SheetScreen heading="Product Details" contentStyle={styles.content}>
      <ProductBox picture={picture} name={name} />
      {children}
      <Loading isLoading={isLoading} />
    </SheetScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: 12 } });
