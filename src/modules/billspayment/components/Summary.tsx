import { ReadOnlyField } from '../../../components/ReadOnlyField';
import { PaymentMethodBox } from '../../../flows/payment/PaymentMethodBox';
import { TransactionSummary } from '../../../flows/payment/TransactionSummary';
import { pesos } from '../../../money';
import { useParams } from '../../../navigation/useParams';
import { useStore } from '../../../store/store';
import { useRequest } from '../../../store/useRequest';
import { useSession } from '../../../store/useSession';
import { costOf } from '../bill';
import { shownEntry } from '../billerFields';
import { useActions } from '../requests';
import type { BillsPaymentRoutes } from '../routes';

/** Shows a bill with what it costs, and pays it. */
export default function Summary() {
  const { bill } = useParams<BillsPaymentRoutes['Summary']>();
  const { regcode } = useSession();
  const catalogue = useStore(({ bills }) => bills.billers.billers);
  const { billsTransact } = useActions();
  const paying = useRequest(billsTransact, { about: bill?.biller.billerDesc ?? bill?.biller.billerName });
  if (!bill) return null;
  const { fee, total } = costOf(bill, catalogue);
  return (
    <TransactionSummary
      missingPassword="This field is required."
      fees={[['Transaction Fee', pesos(fee)]]}
      total={pesos(total)}
      buttonLabel="Proceed"
      request={paying}
      onConfirm={(password) => paying.ask(bill, total, regcode, password)}
    >
      <PaymentMethodBox />
      {bill.fields.map((field) => (
        <ReadOnlyField
          key={field.fieldName}
          label={field.fieldFormat ?? ''}
          value={shownEntry(field, bill.entries)}
        />
      ))}
    </TransactionSummary>
  );
}
