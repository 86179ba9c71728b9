import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Button } from '../../components/Button';
import { Colors } from '../../components/Colors';
import { SheetScreen } from '../../components/SheetScreen';
import { HEADER_HEIGHT } from './HeaderBar';

export interface StepPageProps {
  /** Its second part stands out. */
  title: readonly [start: string, highlight: string, end?: string];
  label?: string;
  isBusy?: boolean;
  onContinue: () => void;
  /** stands under the button */
  foot?: ReactNode;
  children: ReactNode;
}

/** One page of a registration wizard. */
export function StepPage({
  title: [start, highlight, end],
  label = 'Continue',
  isBusy,
  onContinue,
  foot,
  children,
}: StepPageProps) {
  return (
    <SheetScreen
      color={Colors.white}
      isLocked={isBusy}
      contentStyle={styles.content}
      foot={
        <>
          <Button label={label} isLoad={isBusy} color={Colors.white} onPress={onContinue} />
          {foot}
        </>
      }
    >
      <Text role="heading" style={styles.title}>
        {start}
        <Text style={styles.highlight}>{highlight}</Text>
        {end}
      </Text>
      {children}
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: HEADER_HEIGHT + 12 },
  title: { fontFamily: 'Poppins-Bold', fontSize: 28, lineHeight: 38, color: Colors.text11 },
  highlight: { color: Colors.colorPrimary },
});
