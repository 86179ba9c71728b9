import { Receipt } from '../../../flows/payment/Receipt';
import { pesos } from '../../../money';
import { withParams } from '../../../navigation/withParams';
import { sentenceCase } from '../../../sentenceCase';
import { shownEntry } from '../billerFields';
import { billerTitle } from '../billers';
import { type BillsPaymentRoutes, to } from '../routes';

export default withParams(Success, 'paid');

/** The receipt of a paid bill. */
function Success({ paid }: BillsPaymentRoutes['Success']) {
  const { biller, fields, entries, total, createdAt, trackingno } = paid;
  return (
    <Receipt
      badge="BILLS PAYMENT"
      headline="Transaction completed!"
      createdAt={createdAt}
      subject={billerTitle(biller)}
      rows={[
        ...fields
          .slice(0, 3)
          .map((field) => [sentenceCase(field.fieldFormat ?? ''), shownEntry(field, entries)] as const),
        ['Total Amount', pesos(total)],
      ]}
      number={trackingno}
      newTransaction={to('Bills')}
    />
  );
}
