import { answerAll } from '../../../../components/inputs/answerAll';
import { FormFields, type FieldTable } from '../../../../components/inputs/FormFields';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { PartnerHeading } from '../../../../flows/clients/PartnerHeading';
import { transactionOTP as TransactionOTP } from '../../../../flows/payment/transactionOTP';
import { useQuotedSummary } from '../../../../flows/payment/useQuotedSummary';
import { useForm } from '../../../../forms/useForm';
import { useShowError } from '../../../../store/useShowError';
import { useActions } from '../../requests';
import type { Payout } from './Payout';

/** Looks a remittance up, and leads through the code gate to its summary. */
export function PayoutLookUp<Remittance extends object>({ payout }: { payout: Payout<Remittance> }) {
  const actions = useActions();
  const { lookUp } = payout.requests(actions);
  const { values, field, passes } = useForm(blank);
  const fields = fieldsFor(payout);

  const showError = useShowError();
  const way = useQuotedSummary({
    onFailure: payout.tellsPlainly ? showError : undefined,
    quote: lookUp,
    ...actions,
    open: ({ data }) => payout.openSummary(data),
  });

  function submit() {
    const { refNo, transpass } = values;
    if (passes(answerAll(fields, values))) way.ask(refNo, transpass);
  }

  return (
    <>
      <SheetScreen
        isLocked={way.isBusy}
        foot={<StepButtons label="Submit" isBusy={way.isBusy} onNext={submit} />}
      >
        <PartnerHeading title={payout.heading} logo={payout.logo} />
        <FormFields fields={fields} field={field} />
      </SheetScreen>
      <TransactionOTP {...way.dialog} />
    </>
  );
}

const blank = { refNo: '', transpass: '' };

const fieldsFor = ({ filter }: { filter: (text: string) => string }): FieldTable<typeof blank> => ({
  refNo: { label: 'Reference Number', icon: 'hashtag', filter },
  transpass: { label: 'Transaction Password', kind: 'password', icon: 'translock' },
});
