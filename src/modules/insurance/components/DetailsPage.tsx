import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '../../../components/Button';
import { EmptyList } from '../../../components/EmptyList';
import { Loading } from '../../../components/Loading';
import type { PictureKey } from '../../../components/ImgResource';
import { SheetScreen } from '../../../components/SheetScreen';
import { useOnOpen } from '../../../navigation/useOnOpen';
import type { Question } from '../../../store/useRequest';
import { ProductBox } from './ProductBox';

interface DetailsPageProps {
  picture?: PictureKey;
  name?: string;
  /** asks for the details, where the app doesn't know them */
  request?: Pick<Question, 'isBusy' | 'error'>;
  onAsk?: () => void;
  children: ReactNode;
}

export function DetailsPage({ picture, name = '', request, onAsk, children }: DetailsPageProps) {
  useOnOpen(() => onAsk?.());
  const hasFailed = request?.error !== undefined;
  return (
    <SheetScreen
      heading="Product Details"
      contentStyle={styles.content}
      foot={hasFailed && <Button label="Retry" onPress={onAsk} />}
    >
      <ProductBox picture={picture} name={name} />
      {hasFailed ? <EmptyList text="These could not be loaded." /> : children}
      <Loading isLoading={request?.isBusy} />
    </SheetScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: 12 } });
