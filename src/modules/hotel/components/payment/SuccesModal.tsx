import { DialogButton } from '../../../../components/dialogs/DialogButton';
import { DialogButtons } from '../../../../components/dialogs/DialogButtons';
import { DialogCard } from '../../../../components/dialogs/DialogCard';
import { DialogText } from '../../../../components/dialogs/DialogText';

interface SuccesModalProps {
  visible: boolean;
  message?: string;
  onClose: () => void;
}

/** Says that a stay is confirmed. */
export function SuccesModal({ visible, message, onClose }: SuccesModalProps) {
  return (
    <DialogCard
      visible={visible}
      title="Information"
      onBack={onClose}
      foot={
        <DialogButtons>
          <DialogButton label="Confirm" onPress={onClose} />
        </DialogButtons>
      }
    >
      <DialogText>
        Successfully Confirmed Booking!{'\n'}
        {message}
      </DialogText>
    </DialogCard>
  );
}
