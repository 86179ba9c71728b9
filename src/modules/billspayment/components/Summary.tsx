import { Loading } from '../../../components/Loading';
import { ReadOnlyField } from '../../../components/ReadOnlyField';
import { SectionHeading } from '../../../components/SectionHeading';
import { PaymentMethodBox } from '../../../flows/payment/PaymentMethodBox';
import { Subject } from '../../../flows/payment/Subject';
import { TransactionSummary } from '../../../flows/payment/TransactionSummary';
import { pesos } from '../../../money';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { withParams } from '../../../navigation/withParams';
import { useRequest } from '../../../store/useRequest';
import { costOf } from '../bill';
import { shownEntry } from '../billerFields';
import { billerTitle } from '../billers';
import { useActions } from '../requests';
import type { BillsPaymentRoutes } from '../routes';

export default withParams(Summary, 'bill');

/** Shows a bill with what it costs now, and pays it. */
function Summary({ bill }: BillsPaymentRoutes['Summary']) {
  const { getBillers, billsTransact } = useActions();
  // The list that the biller was chosen from may be of another day: phones keep an app open for long.
  const { ask: askPrice, isBusy, reply: billers, error } = useRequest(getBillers);
  useOnOpen(askPrice);
  const cost = billers && costOf(bill, billers);
  const paying = useRequest(billsTransact);
  return (
    <>
      <TransactionSummary
        heading={null}
        missingPassword={error ? undefined : 'This field is required.'}
        obstacle={billers && !cost && 'This biller is not offered any more.'}
        fees={[['Transaction Fee', cost ? pesos(cost.fee) : '—']]}
        total={cost ? pesos(cost.total) : '—'}
        buttonLabel={billers ? 'Proceed' : error && 'Retry'}
        request={paying}
        onConfirm={(password) => (cost ? paying.ask(bill, cost.total, password) : askPrice())}
      >
        <PaymentMethodBox />
        <SectionHeading title="Transaction Summary" />
        <Subject>{billerTitle(bill.biller)}</Subject>
        {bill.fields.map((field) => (
          <ReadOnlyField
            key={field.fieldName}
            label={field.fieldFormat ?? ''}
            value={shownEntry(field, bill.entries)}
            isFigure={field.fieldName === 'amount'}
          />
        ))}
      </TransactionSummary>
      <Loading isLoading={isBusy} />
    </>
  );
}
