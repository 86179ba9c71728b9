import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CancelButton } from '../../../../components/CancelButton';
import { DialogButton } from '../../../../components/dialogs/DialogButton';
import { DialogCard } from '../../../../components/dialogs/DialogCard';
import type { Way } from '../../../../components/useSteps';
import { SettledTaps } from '../../../../navigation/SettledTaps';
import { Inert } from '../../../../platform/Inert';

/** What the wizard hands to each of its steps. */
export interface StepProps extends Way {
  /** asks whether to leave the wizard */
  onClose: () => void;
}

interface WizardStepProps extends StepProps {
  title: string;
  highlight?: string;
  isBusy?: boolean;
  /** It registers the member: a tap that was meant for the step before must not. */
  isLast?: boolean;
  /** forgets what the step was told, before the member is asked whether to leave */
  onCancel?: () => void;
  children: ReactNode;
}

/** The dialog of one step of the add-member wizard. */
export function WizardStep({
  isBusy,
  isLast,
  onNext,
  onBack,
  onClose,
  onCancel,
  children,
  ...card
}: WizardStepProps) {
  const Guard = isLast ? SettledTaps : Fragment;
  return (
    <DialogCard
      {...card}
      visible
      isStep
      onBack={onClose}
      onStepBack={onBack}
      foot={
        <>
          <Guard>
            <DialogButton label="Next" isLoad={isBusy} style={styles.next} onPress={onNext} />
          </Guard>
          <CancelButton
            onPress={() => {
              onCancel?.();
              onClose();
            }}
          />
        </>
      }
    >
      <View style={styles.content}>
        <Inert isOn={isBusy}>{children}</Inert>
      </View>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  next: { width: '100%', height: 52 },
  content: { width: '100%' },
});
