import { StyleSheet } from 'react-native';

import { Badge } from '../../../../components/Badge';
import { AnimatedInput } from '../../../../components/inputs/AnimatedInput';
import { AnimatedInputDate } from '../../../../components/inputs/AnimatedInputDate';
import { PhotoField } from '../../../../components/inputs/PhotoField';
import { photoPasses } from '../../../../components/inputs/photoPasses';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { Subject } from '../../../../flows/payment/Subject';
import { Total } from '../../../../flows/payment/Total';
import { useDraft } from '../../../../forms/Draft';
import { useForm } from '../../../../forms/useForm';
import { manila } from '../../../../manila';
import { pesos } from '../../../../money';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useParams } from '../../../../navigation/useParams';
import { usePasswordEnd } from '../../../../store/draft';
import { useRequest } from '../../../../store/useRequest';
import { required, validators } from '../../../../validators';
import { depositRange, type DepositChannel } from '../../channels';
import { useActions } from '../../requests';
import { proof } from './proof';

/** Takes the proof of a deposit, and files it for the network to check. */
export default function BankVerify() {
  const { name: bank = '' } = useParams<DepositChannel>();
  const { values, field, passes, clear } = useForm(proof);
  usePasswordEnd(useDraft(proof), 'transpass');
  const { refno, amount, date, time, slip, transpass } = values;
  const filing = useRequest(useActions().fundrequest);

  function onSubmit() {
    const hasSlip = photoPasses(slip);
    const isRight = passes({
      refno: required(refno),
      amount: [
        required(amount),
        (Number(amount) < depositRange.least || Number(amount) > depositRange.most) &&
          `Amount should be between ${depositRange.text}`,
        amount.startsWith('.') && 'Invalid. Please input a valid amount.',
      ],
      date: required(date),
      time: required(time),
      slip: required(slip),
      transpass: required(transpass),
    });
    if (!isRight || !hasSlip) return;
    const datetime = `${manila(date).format('YYYY/MM/DD')} ${manila(time).format('HH:mm:ss')}`;
    const deposit = { refno, amount, datetime, transpass, slip: slip.uri };
    filing.ask({ institution: bank, ...deposit });
  }

  /** A field whose edits take all messages away. */
  function clearing<Name extends keyof typeof values>(name: Name) {
    const { onChangeText, ...rest } = field(name);
    const onEdit = (value: (typeof values)[Name]) => {
      clear();
      onChangeText(value);
    };
    return { ...rest, onChangeText: onEdit };
  }

  return (
    <SheetScreen
      isLocked={filing.isBusy}
      foot={
        <>
          <Total total={pesos(amount)} />
          <StepButtons
            label="Submit for Verification"
            isBusy={filing.isBusy}
            onNext={onSubmit}
            onCancel={NavigationService.goBack}
            cancelLabel="Cancel Verification"
          />
        </>
      }
    >
      <Badge text="CASH IN VIA BANK" />
      <Subject style={styles.bank}>{bank}</Subject>
      <AnimatedInput
        {...field('refno')}
        label="Reference Number"
        icon="hashtag"
        filter={validators.numberWithLetters}
      />
      <AnimatedInput {...field('amount')} label="Amount" icon="amount" keyboardType="decimal-pad" />
      <AnimatedInputDate
        {...clearing('date')}
        label="Date"
        icon="calendar"
        format="YYYY/MM/DD"
        maximumDate="today"
      />
      <AnimatedInputDate {...clearing('time')} label="Time" icon="time" mode="time" format="HH:mm:ss" />
      <PhotoField
        {...field('slip')}
        label="Upload Proof of Payment"
        note="Confirm your payment by completing the payment details and uploading your receipt."
      />
      <AnimatedInput {...clearing('transpass')} label="Transaction Password" icon="lock" secureTextEntry />
    </SheetScreen>
  );
}

const styles = StyleSheet.create({ bank: { textAlign: 'center' } });
