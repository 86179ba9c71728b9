import { StyleSheet } from 'react-native';

import { fullName } from '../../../../api/fullName';
import { DashedLine } from '../../../../components/DashedLine';
import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { SectionHeading } from '../../../../components/SectionHeading';
import { TransactionSummary } from '../../../../flows/payment/TransactionSummary';
import { addMoney, pesos } from '../../../../money';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
import { charged } from '../../requests/clientOrder';
import { endTransfer, isHeld } from '../../requests/maya';
import { type SendMoneyRoutes, startAgain } from '../../routes';
import { HeldTransfer } from './HeldTransfer';

/** Shows what a transfer to Maya will cost, and sends it; the partner may hold it until a code releases it. */
export function MayaFinalSummary({ quote }: SendMoneyRoutes['MayaFinalSummary']) {
  const { sender, beneficiary, smartmoneynumber, amount, charge } = quote;
  const sending = useRequest(useActions().velmoraToMayaSubmit, {
    onReply: (log) => {
      if (!isHeld(log)) endTransfer(log);
    },
  });
  const held = sending.reply && isHeld(sending.reply) ? sending.reply : undefined;
  return (
    <>
      <TransactionSummary
        missingPassword="This field is required."
        hasEye
        fees={[['Charge', charged(charge)]]}
        total={pesos(addMoney(amount, charge))}
        buttonLabel="Submit"
        // What is held keeps its dialog, whatever has lain over it meanwhile.
        request={held ? { ...sending, cancel() {} } : sending}
        onConfirm={(password) => sending.ask(quote, password)}
        onCancel={() => startAgain('SendMoney')}
      >
        <SectionHeading title="Sender Details" />
        <ReadOnlyField label="Sender ID Number" value={String(sender.customerId)} />
        <ReadOnlyField label="Sender Name" value={fullName(sender.firstName, sender.lastName)} />
        <SectionHeading title="Beneficiary Details" />
        <ReadOnlyField label="Beneficiary ID Number" value={String(beneficiary.beneficiaryId)} />
        <ReadOnlyField
          label="Beneficiary Name"
          value={fullName(beneficiary.firstName, beneficiary.lastName)}
        />
        <DashedLine style={styles.line} />
        <ReadOnlyField label="Partner" value="VelmoraPay to Maya" />
        <ReadOnlyField label="Currency" value="Philippine Peso" />
        <ReadOnlyField label="Smartmoney Number" value={smartmoneynumber} />
        <ReadOnlyField label="Amount" value={pesos(amount)} />
      </TransactionSummary>
      {held && <HeldTransfer log={held} quote={quote} />}
    </>
  );
}

const styles = StyleSheet.create({ line: { marginTop: 24 } });
