import { StyleSheet } from 'react-native';

import { DialogCard } from '../../../../components/dialogs/DialogCard';
import { AnimatedInputAccSetting } from '../../../../components/inputs/AnimatedInputAccSetting';
import { StepButtons } from '../../../../components/StepButtons';
import type { Field } from '../../../../forms/Form';
import { titles, type Payout } from './Payout';

interface AmountDialogProps {
  payout: Payout;
  amount: Field<string>;
  onSubmit: () => void;
  onClose: () => void;
}

/** Asks how much of an income is to be converted. */
export function AmountDialog({ payout, amount, onSubmit, onClose }: AmountDialogProps) {
  return (
    <DialogCard
      visible
      title={titles[payout.type]}
      onBack={onClose}
      foot={<StepButtons label="Submit" onNext={onSubmit} onCancel={onClose} cancelLabel="Close" />}
    >
      <AnimatedInputAccSetting
        {...amount}
        label="Amount to Transfer"
        icon="amount"
        keyboardType="decimal-pad"
        style={styles.field}
      />
    </DialogCard>
  );
}

const styles = StyleSheet.create({ field: { width: '100%' } });
