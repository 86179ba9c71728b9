import { StyleSheet, View } from 'react-native';

import { NavigationService } from '../navigation/NavigationService';
import { Button } from './Button';
import { Colors } from './Colors';

interface StepButtonsProps {
  label?: string;
  onProceed: () => void;
  /** The next step is on its way. */
  isBusy?: boolean;
}

/** The foot of a form in the middle of a flow. */
export function StepButtons({ label = 'Proceed', onProceed, isBusy }: StepButtonsProps) {
  return (
    <View style={styles.buttons}>
      <Button
        label="Back"
        style={[styles.button, styles.back]}
        labelStyle={styles.backLabel}
        onPress={NavigationService.goBack}
      />
      <Button label={label} isLoad={isBusy} color={Colors.white} style={styles.button} onPress={onProceed} />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  back: { backgroundColor: Colors.colorPrimary2 },
  backLabel: { color: Colors.colorPrimary },
});
