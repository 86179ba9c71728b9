import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '../../components/Colors';
import { MoreLink } from '../../components/MoreLink';
import { ReadOnlyField } from '../../components/ReadOnlyField';
import { Subject } from '../payment/Subject';
import { TransactionSummary } from '../payment/TransactionSummary';
import { ClientLines } from './ClientLines';
import { clientName, type RemittanceClient } from './RemittanceClient';

type Summary = ComponentProps<typeof TransactionSummary>;

interface ClientsConfirmationProps extends Pick<
  Summary,
  'fees' | 'total' | 'obstacle' | 'request' | 'onConfirm' | 'onCancel'
> {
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
  /** The password is asked for here; otherwise it was given before. */
  asksPassword?: boolean;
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
  asksPassword,
  ...summary
}: ClientsConfirmationProps) {
  return (
    <TransactionSummary
      {...summary}
      missingPassword={asksPassword ? 'This field is required.' : undefined}
      hasEye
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
