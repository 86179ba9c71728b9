import { StyleSheet, Text } from 'react-native';

import { Badge } from '../../../../components/Badge';
import { Colors } from '../../../../components/Colors';
import { BankIcon } from '../../../../components/icons';
import { Regular } from '../../../../components/letters';
import { ServiceNotice } from '../../../../components/ServiceNotice';
import { Strong } from '../../../../components/Strong';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { transactionOTP as TransactionOTP } from '../../../../flows/payment/transactionOTP';
import { useOtpGate } from '../../../../flows/payment/useOtpGate';
import { useDraft } from '../../../../forms/Draft';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useParams } from '../../../../navigation/useParams';
import { useDraftEnd } from '../../../../store/draft';
import { depositRange, type DepositChannel } from '../../channels';
import { useActions } from '../../requests';
import { navigate } from '../../routes';
import { proof } from './proof';

/** Tells how to pay in at a bank, and leads through the code gate to the proof of it. */
export default function BankInfo() {
  const { name = '', accountNumber = '', bankAccountName = '', ...header } = useParams<DepositChannel>();
  const gate = useOtpGate(useActions());
  useDraftEnd(useDraft(proof));
  const verify = () => navigate('BankVerify', { ...header, name, accountNumber, bankAccountName });
  return (
    <>
      <SheetScreen
        foot={
          <StepButtons
            label="Verify"
            isBusy={gate.isBusy}
            onNext={() => gate.enter(verify)}
            onCancel={NavigationService.goBack}
          />
        }
      >
        <Badge text="CASH IN VIA BANK" />
        <ServiceNotice
          title="Please complete your payment within 24 hours"
          picture={BankIcon(name)}
          style={styles.notice}
        />
        <Text style={styles.line}>1. Complete payment via {name} with the following details:</Text>
        <Text selectable style={styles.line}>
          • Bank Account Number: <Strong>{accountNumber}</Strong>
        </Text>
        <Text selectable style={styles.line}>
          • Bank Account Name: <Strong>{bankAccountName}</Strong>
        </Text>
        <Text style={styles.line}>
          • Amount: <Strong>{depositRange.text}</Strong>
        </Text>
        <Text style={styles.line}>2. Secure a copy of the official receipt/deposit slip.</Text>
      </SheetScreen>
      <TransactionOTP {...gate.dialog} />
    </>
  );
}

const styles = StyleSheet.create({
  notice: { marginTop: 8 },
  line: { marginBottom: 10, ...Regular.text, lineHeight: 22, color: Colors.text11 },
});
