import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { AvailableBalance } from '../../../../flows/payment/AvailableBalance';
import { TransactionSummary } from '../../../../flows/payment/TransactionSummary';
import { addMoney, inPesos, moneyText, type Amount } from '../../../../money';
import { withParams } from '../../../../navigation/withParams';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
import type { SendMoneyRoutes } from '../../routes';

export default withParams(ForexVudevTransaction, 'quote');

/** Shows a forex transfer with its fees, and sends exactly that. */
function ForexVudevTransaction({ quote }: SendMoneyRoutes['ForexVudevTransaction']) {
  const { clientregcode, currency, amount, rate, sysfee, charge } = quote;
  const inCurrency = (value: Amount) => `${currency} ${moneyText(value)}`;
  const total = inCurrency(addMoney(amount, sysfee, charge));
  const sending = useRequest(useActions().ForexVudevTransaction);
  return (
    <TransactionSummary
      missingPassword="This field is required."
      hasEye
      fees={[
        ['System Fee', inCurrency(sysfee)],
        ['Remittance Fee', inCurrency(charge)],
      ]}
      total={total}
      buttonLabel="Confirm and Send"
      request={sending}
      onConfirm={(password) => sending.ask(quote, total, password)}
    >
      <AvailableBalance />
      <ReadOnlyField label="Service" value={`Convert to ${currency} Load Fund`} />
      <ReadOnlyField label="Dealer's Regcode" value={clientregcode} />
      <ReadOnlyField label="Currency" value={currency} />
      <ReadOnlyField label="Transfer Amount" value={amount} isFigure />
      <ReadOnlyField label="Exchange Rate" value={String(rate)} isFigure />
      <ReadOnlyField label="Converted Amount" value={String(inPesos(amount, rate))} isFigure />
    </TransactionSummary>
  );
}
