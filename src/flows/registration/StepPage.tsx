import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../components/Colors';
import { Heading } from '../../components/Heading';
import { heldText } from '../../components/heldText';
import { Bold, Size } from '../../components/letters';
import { SheetScreen } from '../../components/SheetScreen';
import { StepButtons, type StepButtonsProps } from '../../components/StepButtons';

export interface StepPageProps extends StepButtonsProps {
  /** Its second part stands out. */
  title: readonly [start: string, highlight: string, end?: string];
  children: ReactNode;
}

/** One page of a registration wizard. */
export function StepPage({ title, children, ...foot }: StepPageProps) {
  const [start, highlight, end] = title;
  return (
    <SheetScreen
      color={Colors.white}
      isLocked={foot.isBusy}
      contentStyle={styles.content}
      foot={<StepButtons label="Continue" {...foot} />}
    >
      <Heading name={title.join('')} style={styles.title}>
        {start}
        <Text style={styles.highlight}>{highlight}</Text>
        {end}
      </Heading>
      {children}
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 10 },
  // On a small phone, the longest word must not break.
  title: { ...Bold.welcome, ...heldText(Size.welcome, 38, 1.6), color: Colors.text11 },
  highlight: { color: Colors.colorPrimary },
});
