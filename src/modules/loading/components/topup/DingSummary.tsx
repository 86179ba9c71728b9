import { shown } from '../../../../api/answers';
import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { TransactionSummary } from '../../../../flows/payment/TransactionSummary';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
import { sum, useTopUp } from './useTopUp';

export default function DingSummary() {
  const topUp = useTopUp();
  const { provider, number, countryName, operator, active, plancode } = topUp;
  const { SendCurrencyIso, SendValue, ReceiveCurrencyIso, ReceiveValue } = plancode.Maximum;
  const price = sum(SendCurrencyIso, SendValue);
  const { DingFinalTransaction } = useActions();
  const sending = useRequest(DingFinalTransaction);

  return (
    <TransactionSummary
      missingPassword="This field is required."
      hasEye
      total={price}
      buttonLabel="Confirm and Pay"
      request={sending}
      onConfirm={(transpass) => sending.ask(topUp, transpass)}
    >
      <ReadOnlyField label="Mobile Number" value={`+${provider}${number}`} />
      <ReadOnlyField label="Country" value={countryName} />
      <ReadOnlyField label="Operator" value={shown(operator.Name)} />
      <ReadOnlyField label="Product" value={active.title} />
      <ReadOnlyField label="Top-up Details" value={shown(plancode.DefaultDisplayText)} />
      <ReadOnlyField label="Amount" value={price} isFigure />
      <ReadOnlyField label="Phone will receive" value={sum(ReceiveCurrencyIso, ReceiveValue)} isFigure />
    </TransactionSummary>
  );
}
