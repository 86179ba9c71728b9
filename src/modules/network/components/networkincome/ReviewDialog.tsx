import { StyleSheet, Text } from 'react-native';

import { Button } from '../../../../components/Button';
import { CancelButton } from '../../../../components/CancelButton';
import { Colors } from '../../../../components/Colors';
import { DetailRow } from '../../../../components/DetailRow';
import { DialogCard } from '../../../../components/dialogs/DialogCard';
import type { Field } from '../../../../components/inputs/Form';
import { TransactionPassword } from '../../../../components/inputs/TransactionPassword';
import { Total } from '../../../../flows/payment/Total';
import { pesos } from '../../../../money';
import { converted, titles, type Payout } from './Payout';

interface ReviewDialogProps {
  payout: Payout;
  amount: string;
  password: Field<string>;
  isBusy: boolean;
  onSubmit: () => void;
  onBack: () => void;
}

/** Shows a conversion once more, and takes the password that approves it. */
export function ReviewDialog({ payout, amount, password, isBusy, onSubmit, onBack }: ReviewDialogProps) {
  const isCheque = payout.type === 3;
  // While the money moves, there is no way back.
  const goBack = () => !isBusy && onBack();
  return (
    <DialogCard
      visible
      title={titles[payout.type]}
      onBack={goBack}
      foot={
        <>
          <Total total={pesos(converted(payout.type, amount))} />
          <Button label="Submit" isLoad={isBusy} color={Colors.white} onPress={onSubmit} />
          <CancelButton label="Back" onPress={goBack} />
        </>
      }
    >
      <Text style={styles.note}>
        PLEASE REVIEW THE CORRECTNESS OF THE FOLLOWING DETAILS BEFORE CLICKING THE [CONFIRM] BUTTON
      </Text>
      <DetailRow label={`Available ${isCheque ? 'MLM' : ''} Balance: `} value={payout.available} />
      <DetailRow label={`${isCheque ? 'Current MLM' : 'vUdev'} Balance: `} value={payout.current} />
      <DetailRow label="Amount to Conver: " value={amount} />
      <DetailRow label="Converted Amount: " value={converted(payout.type, amount)} />
      <TransactionPassword {...password} icon="lock" style={styles.password} />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  note: {
    marginVertical: 16,
    fontFamily: 'Poppins',
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: Colors.text9,
  },
  password: { width: '100%' },
});
