import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { FocusAwareStatusBar } from '../../../../components/FocusAwareStatusBar';
import { Regular } from '../../../../components/letters';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepHeader } from '../../../../components/StepHeader';
import { StepTitle } from './StepTitle';

interface StepScreenProps {
  /** The first of the three steps is 0. */
  step: number;
  onBack?: () => void;
  title: string;
  note: string;
  foot?: ReactNode;
  /** The server thinks about what is entered. */
  isLocked?: boolean;
  children: ReactNode;
}

/** One step of the verification. */
export function StepScreen({ step, onBack, title, note, foot, isLocked, children }: StepScreenProps) {
  return (
    <SheetScreen
      color={Colors.white}
      top={
        <>
          <FocusAwareStatusBar barStyle="dark-content" backgroundColor={Colors.white} />
          <StepHeader active={step} count={3} onBack={onBack} />
        </>
      }
      foot={foot}
      isLocked={isLocked}
      contentStyle={styles.content}
    >
      <StepTitle>{title}</StepTitle>
      <Text style={styles.note}>{note}</Text>
      {children}
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 4 },
  note: { marginTop: 8, ...Regular.text, lineHeight: 21, color: Colors.text9 },
});
