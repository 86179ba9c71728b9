import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { DialogButton } from '../../../../components/dialogs/DialogButton';
import { DialogCard } from '../../../../components/dialogs/DialogCard';

interface SuccesModalProps {
  visible: boolean;
  message?: string;
  onClose: () => void;
}

/** Says that a stay is confirmed. */
export function SuccesModal({ visible, message, onClose }: SuccesModalProps) {
  return (
    <DialogCard visible={visible} title="Information" onBack={onClose}>
      <Text style={styles.text}>
        Successfully Confirmed Booking!{'\n'}
        {message}
      </Text>
      <DialogButton label="Confirm" onPress={onClose} />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  text: {
    marginVertical: 24,
    fontFamily: 'Poppins',
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.text11,
  },
});
