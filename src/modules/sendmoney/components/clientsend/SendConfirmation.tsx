import { StyleSheet, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { ClientLines } from '../../../../flows/clients/ClientLines';
import { heldPassword } from '../../../../flows/payment/heldPassword';
import { Total } from '../../../../flows/payment/Total';
import { TransactionSummary } from '../../../../flows/payment/TransactionSummary';
import { pesos } from '../../../../money';
import { NavigationService } from '../../../../navigation/NavigationService';
import type { Question } from '../../../../store/useRequest';
import type { ClientOrder, Price } from '../../requests/clientOrder';

interface SendConfirmationProps {
  partner: string;
  order: ClientOrder & Price;
  /** the question that moves the money */
  request: Question<never>;
  onConfirm: (password: string) => void;
  onSender: () => void;
  onBeneficiary: () => void;
}

/** Shows what a send for a client will cost, and sends exactly that. */
export function SendConfirmation({
  partner,
  order: { sender, beneficiary, amount, charge, commission, total },
  request,
  onConfirm,
  onSender,
  onBeneficiary,
}: SendConfirmationProps) {
  return (
    <TransactionSummary
      buttonLabel="Confirm Payment"
      request={request}
      onConfirm={() => onConfirm(heldPassword.read())}
      onCancel={openMenu}
    >
      <ClientLines hasTitle person="Sender" name={sender.fullname} onMore={onSender} />
      <ClientLines hasTitle person="Beneficiary" name={beneficiary.fullname} onMore={onBeneficiary} />
      <View style={styles.divider} />
      <ReadOnlyField label="Partner" value={partner} />
      <ReadOnlyField label="Currency" value="Philippine Peso" />
      <ReadOnlyField label="Amount" value={pesos(amount)} />
      <Total
        fees={[
          ['Charge', `Php ${charge}`],
          ['Commission', `Php ${commission}`],
        ]}
        total={pesos(total)}
      />
    </TransactionSummary>
  );
}

const openMenu = () => NavigationService.navigate('SendMoneyNavigator', { screen: 'SendMoney' });

const styles = StyleSheet.create({ divider: { height: 1, marginTop: 8, backgroundColor: Colors.border2 } });
