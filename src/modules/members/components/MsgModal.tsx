import { StyleSheet } from 'react-native';

import { Button } from '../../../components/Button';
import { Colors } from '../../../components/Colors';
import { DialogCard } from '../../../components/dialogs/DialogCard';
import { Size } from '../../../components/letters';

interface MsgModalProps {
  title: string;
  removal: string;
  /** Without it, the member can't remove what is held. */
  onRemove?: () => void;
  onCopy?: () => void;
  onClose: () => void;
}

/** What a long press on a message or a conversation offers. Each choice closes it. */
export function MsgModal({ title, removal, onRemove, onCopy, onClose }: MsgModalProps) {
  const closing = (choose: () => void) => () => {
    choose();
    onClose();
  };
  return (
    <DialogCard visible title={title} onBack={onClose}>
      {onRemove && (
        <Button
          label={removal}
          style={styles.button}
          labelStyle={styles.removal}
          onPress={closing(onRemove)}
        />
      )}
      {onCopy && (
        <Button label="Copy" style={styles.button} labelStyle={styles.label} onPress={closing(onCopy)} />
      )}
      <Button label="Cancel" style={styles.button} labelStyle={styles.label} onPress={onClose} />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    marginTop: 8,
    borderRadius: 0,
    borderTopWidth: 1,
    borderTopColor: Colors.border2,
    backgroundColor: Colors.transparent,
  },
  label: { fontSize: Size.title, color: Colors.colorPrimary },
  removal: { fontSize: Size.title, color: Colors.error },
});
