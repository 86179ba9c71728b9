import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '../../../components/Colors';
import { Heading } from '../../../components/Heading';
import { SheetScreen } from '../../../components/SheetScreen';
import { Photo } from './Photo';

interface DetailPageProps {
  picture?: string;
  name?: string;
  foot?: ReactNode;
  children: ReactNode;
}

/** All about a property or a room, under its picture. */
export function DetailPage({ picture, name, foot, children }: DetailPageProps) {
  return (
    <SheetScreen foot={foot}>
      <Photo picture={picture} style={styles.photo} />
      <Heading style={styles.name}>{name}</Heading>
      {children}
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  // Up to the edges of the sheet.
  photo: { height: 280, marginTop: -20, marginHorizontal: -20, marginBottom: 14 },
  name: { fontFamily: 'Poppins-Bold', fontSize: 20, lineHeight: 28, color: Colors.text12 },
});
