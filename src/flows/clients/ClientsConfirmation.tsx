import { StyleSheet, View } from 'react-native';

import { Colors } from '../../components/Colors';
import { MoreLink } from '../../components/MoreLink';
import { ReadOnlyField } from '../../components/ReadOnlyField';
import type { ForGood, Question } from '../../store/useRequest';
import type { Rule } from '../../validators';
import { Subject } from '../payment/Subject';
import { TransactionSummary } from '../payment/TransactionSummary';
import { ClientLines } from './ClientLines';
import { clientName, type RemittanceClient } from './RemittanceClient';

interface ClientsConfirmationProps {
  sender: RemittanceClient;
  beneficiary: RemittanceClient;
  onSender: () => void;
  onBeneficiary: () => void;
  /** where it goes, if neither these two nor the rows tell */
  subject?: string;
  /** what is sent, and through whom */
  rows: readonly (readonly [label: string, value?: string])[];
  /** opens all that was entered besides */
  onMore?: () => void;
  fees: readonly (readonly [label: string, text: string])[];
  total: string;
  /** The password is asked for here; otherwise it was given before. */
  asksPassword?: boolean;
  /** stands in the way of the payment; an alert tells it */
  obstacle?: Rule;
  /** the question that moves the money */
  request: Question<never> & ForGood;
  onConfirm: (password: string) => void;
  onCancel: () => void;
}

/** Shows which client gets what from which, and lets the member confirm it. */
export function ClientsConfirmation({
  sender,
  beneficiary,
  onSender,
  onBeneficiary,
  subject,
  rows,
  onMore,
  fees,
  total,
  asksPassword,
  ...summary
}: ClientsConfirmationProps) {
  return (
    <TransactionSummary
      {...summary}
      missingPassword={asksPassword ? 'This field is required.' : undefined}
      hasEye
      fees={fees}
      total={total}
      buttonLabel="Confirm Payment"
    >
      <Subject>{subject}</Subject>
      <ClientLines hasTitle person="Sender" name={clientName(sender)} onMore={onSender} />
      <ClientLines hasTitle person="Beneficiary" name={clientName(beneficiary)} onMore={onBeneficiary} />
      <View style={styles.divider} />
      {rows.map(([label, value]) => (
        <ReadOnlyField key={label} label={label} value={value} />
      ))}
      {onMore && <MoreLink label="View more details" onPress={onMore} />}
    </TransactionSummary>
  );
}

const styles = StyleSheet.create({ divider: { height: 1, marginTop: 8, backgroundColor: Colors.border2 } });
