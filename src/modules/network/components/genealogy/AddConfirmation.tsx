import { StyleSheet } from 'react-native';

import { CancelButton } from '../../../../components/CancelButton';
import { DialogButton } from '../../../../components/dialogs/DialogButton';
import { DialogCard } from '../../../../components/dialogs/DialogCard';
import { Size } from '../../../../components/letters';
import { Picture } from '../../../../components/Picture';
import type { StepProps } from './WizardStep';

/** Asks whether the pressed place is for somebody new. */
export function AddConfirmation({ onNext, onClose }: StepProps) {
  return (
    <DialogCard
      visible
      isStep
      title="Add new member to your network"
      highlight="member"
      titleStyle={styles.title}
      onBack={onClose}
      onDismiss={onClose}
      foot={
        <>
          <DialogButton label="Yes" style={styles.yes} onPress={onNext} />
          <CancelButton onPress={onClose} />
        </>
      }
    >
      <Picture name="addnet" style={styles.picture} />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 24, fontSize: Size.page, lineHeight: 33 },
  picture: { width: 220, height: 200, marginVertical: 'auto' },
  yes: { width: '100%', height: 52 },
});
