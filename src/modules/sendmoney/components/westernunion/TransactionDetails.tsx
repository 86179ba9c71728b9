import { answerAll } from '../../../../components/inputs/answerAll';
import { FormFields, type FieldTable } from '../../../../components/inputs/FormFields';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { toLastStep } from '../../../../components/toLastStep';
import { reloadMissing, type Choices } from '../../../../flows/useChoices';
import { transactionOTP as TransactionOTP } from '../../../../flows/payment/transactionOTP';
import { useQuotedSummary } from '../../../../flows/payment/useQuotedSummary';
import { useForm } from '../../../../forms/useForm';
import { amountRules, required } from '../../../../validators';
import type { InformedOrder } from '../../records/westernUnion';
import { useActions } from '../../requests';
import { navigate } from '../../routes';
import { amountField } from '../../transfers/amountField';
import { useSendCountries } from '../../useSendCountries';
import { transactionReasons } from './choices';
import { transferDetails } from './westernOrder';

/** Takes the amount and what it is for, and leads through the code gate to the summary. */
export function TransactionDetails({ order }: { order: InformedOrder }) {
  const actions = useActions();
  const { countries, codeOf } = useSendCountries();
  const fields = fieldsWith(countries);
  const { values, field, passes } = useForm(transferDetails);
  const way = useQuotedSummary({
    quote: actions.WesternUnionCheckRates,
    ...actions,
    open: (priced) => navigate('WesternFinalSummary', { order: priced }),
  });

  function proceed() {
    reloadMissing(countries);
    const isRight = passes({
      ...answerAll(fields, values),
      amount: amountRules(values.amount),
      country: required(countries.options.includes(values.country)),
    });
    if (isRight) way.ask({ ...order, ...values, countrycode: codeOf(values.country) });
  }

  return (
    <>
      <SheetScreen
        heading="Transaction Details"
        isLocked={way.isBusy}
        foot={<StepButtons label="Proceed" isBusy={way.isBusy} onNext={proceed} {...toLastStep} />}
      >
        <FormFields fields={fields} field={field} />
      </SheetScreen>
      <TransactionOTP {...way.dialog} />
    </>
  );
}

const fieldsWith = (countries: Choices<string>): FieldTable<typeof transferDetails.initial> => ({
  amount: amountField,
  country: { label: 'Sender Country', icon: 'place', kind: 'list', ...countries, hasSearch: true },
  transactionReason: { label: 'Transaction Reason', icon: 'occu', kind: 'list', options: transactionReasons },
});
