import { FormFields, type FormField } from '../../../../components/inputs/FormFields';
import { useForm } from '../../../../components/inputs/useForm';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { useCountries } from '../../../../flows/clients/useCountries';
import { transactionOTP as TransactionOTP } from '../../../../flows/payment/transactionOTP';
import { useQuotedSummary } from '../../../../flows/payment/useQuotedSummary';
import { useStore } from '../../../../store/store';
import { useSession } from '../../../../store/useSession';
import { required } from '../../../../validators';
import { useActions } from '../../requests';
import type { InformedOrder } from '../../requests/westernUnion';
import { navigate } from '../../routes';
import { amountField, amountRules } from '../../transfers/amountField';
import { transactionReasons } from './choices';

/** Takes the amount and what it is for, and leads through the code gate to the summary. */
export function TransactionDetails({ order }: { order: InformedOrder }) {
  const member = useSession();
  const actions = useActions();
  const countries = useCountries(
    actions.FetchWesternCountry,
    useStore(({ sendmoney }) => sendmoney.FetchWesternCountryResponse),
  );
  const isSending = useStore(({ sendmoney }) => sendmoney.WesternUnionSendConfirmResponse.isLoad);
  const { values, field, passes } = useForm(blank);
  const way = useQuotedSummary({
    quote: actions.WesternUnionCheckRates,
    ...actions,
    open: (priced) => navigate('WesternFinalSummary', { order: priced }),
  });

  function proceed() {
    const countrycode = countries.find(({ cname }) => cname === values.country)?.iso_code;
    const isRight = passes({
      amount: amountRules(values.amount),
      country: required(countrycode),
      transactionReason: required(values.transactionReason),
    });
    if (isRight && countrycode) way.ask({ ...order, ...values, countrycode }, member);
  }

  return (
    <>
      <SheetScreen
        heading="Transaction Details"
        isLocked={way.isBusy}
        foot={<StepButtons isBusy={way.isBusy || isSending} onProceed={proceed} />}
      >
        <FormFields fields={fieldsWith(countries.map(({ cname }) => cname))} field={field} />
      </SheetScreen>
      <TransactionOTP {...way.dialog} />
    </>
  );
}

const blank = { amount: '', country: '', transactionReason: '' };

const fieldsWith = (countries: readonly string[]): FormField<typeof blank>[] => [
  amountField,
  { name: 'country', label: 'Sender Country', kind: 'list', options: countries, hasSearch: true },
  { name: 'transactionReason', label: 'Transaction Reason', kind: 'list', options: transactionReasons },
];
