import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { DetailRow } from '../../../../components/DetailRow';
import { DialogCard } from '../../../../components/dialogs/DialogCard';
import { TransactionPassword } from '../../../../components/inputs/TransactionPassword';
import { Regular } from '../../../../components/letters';
import { StepButtons } from '../../../../components/StepButtons';
import { Total } from '../../../../flows/payment/Total';
import type { Field } from '../../../../forms/Form';
import { pesos } from '../../../../money';
import { Inert } from '../../../../platform/Inert';
import { converted, titles, type Payout } from './Payout';

interface ReviewDialogProps {
  payout: Payout;
  balance: { available?: string; current?: string };
  amount: string;
  password: Field<string>;
  isBusy: boolean;
  onSubmit: () => void;
  onBack: () => void;
  /** leaves the conversion as it is */
  onClose: () => void;
}

/** Shows a conversion once more, and takes the password that approves it. */
export function ReviewDialog({
  payout,
  balance,
  amount,
  password,
  isBusy,
  onSubmit,
  onBack,
  onClose,
}: ReviewDialogProps) {
  const isCheque = payout.type === 3;
  return (
    <DialogCard
      visible
      title={titles[payout.type]}
      // What is being sent can't be changed any more.
      onBack={isBusy ? onClose : onBack}
      foot={
        <>
          <Total total={pesos(converted(payout.type, amount))} />
          <StepButtons
            label="Submit"
            isBusy={isBusy}
            onNext={onSubmit}
            onCancel={onBack}
            cancelLabel="Back"
          />
        </>
      }
    >
      <Text style={styles.note}>
        PLEASE REVIEW THE CORRECTNESS OF THE FOLLOWING DETAILS BEFORE CLICKING THE [CONFIRM] BUTTON
      </Text>
      <DetailRow label={`Available ${isCheque ? 'MLM' : ''} Balance: `} value={balance.available} />
      <DetailRow label={`${isCheque ? 'Current MLM' : 'vUdev'} Balance: `} value={balance.current} />
      <DetailRow label="Amount to Conver: " value={amount} />
      <DetailRow label="Converted Amount: " value={converted(payout.type, amount)} />
      <View style={styles.password}>
        <Inert isOn={isBusy}>
          <TransactionPassword {...password} icon="lock" />
        </Inert>
      </View>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  note: { marginVertical: 16, ...Regular.note, lineHeight: 18, textAlign: 'center', color: Colors.text9 },
  password: { width: '100%' },
});
