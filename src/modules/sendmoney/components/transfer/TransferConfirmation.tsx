import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { AvailableBalance } from '../../../../flows/payment/AvailableBalance';
import { isPasswordGone, TransactionSummary } from '../../../../flows/payment/TransactionSummary';
import { pesos } from '../../../../money';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
import type { Texts, TransferScreen } from './Transfer';

/** Shows the quote that the form asked for, and sends exactly that. */
export function TransferConfirmation<Values extends Texts, Quote extends object, Sent extends object>({
  transfer,
  entered,
  quote,
}: TransferScreen<Values, Quote, Sent> & { quote: Quote }) {
  const record = useStore(({ login }) => login.session);
  const sending = useRequest(transfer.send(useActions()));
  const { transpass: asked }: Partial<Record<string, string>> = entered.values;
  const { rows, charge, total } = transfer.summary(quote);
  return (
    <TransactionSummary
      missingPassword={transfer.missingPassword}
      fees={[['Transaction Fee', pesos(charge)]]}
      total={pesos(total)}
      obstacle={isPasswordGone(asked)}
      buttonLabel={transfer.buttonLabel}
      request={sending}
      onConfirm={(password) => sending.ask(quote, asked ?? password, record)}
    >
      <AvailableBalance />
      {rows.map(([label, value]) => (
        <ReadOnlyField key={label} label={label} value={value} isFigure={label === 'Amount'} />
      ))}
    </TransactionSummary>
  );
}
