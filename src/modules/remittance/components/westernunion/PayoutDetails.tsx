import { answerAll } from '../../../../components/inputs/answerAll';
import { FormFields, type FieldTable } from '../../../../components/inputs/FormFields';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { toLastStep } from '../../../../components/toLastStep';
import type { ForBoth } from '../../../../flows/clients/routes';
import { clientName } from '../../../../flows/clients/RemittanceClient';
import { Subject } from '../../../../flows/payment/Subject';
import { reloadMissing, type Choices } from '../../../../flows/useChoices';
import { useForm } from '../../../../forms/useForm';
import { amountRules, validators } from '../../../../validators';
import { navigate } from '../../routes';
import { usePayoutCountries } from '../../usePayoutCountries';
import { payoutDetails } from './westernPayout';

/** Takes the transfer's reference number, and what the partner must know of its sender. */
export function PayoutDetails({ sender, beneficiary }: ForBoth) {
  const { countries, codeOf } = usePayoutCountries();
  const fields = fieldsWith(countries);
  const { values, field, passes } = useForm(payoutDetails);

  function proceed() {
    reloadMissing(countries);
    if (!passes({ ...answerAll(fields, values), amount: amountRules(values.amount) })) return;
    const payout = { sender, beneficiary, details: { ...values, countrycode: codeOf(values.country) } };
    navigate('WesternUnionPayoutSenderID', { payout });
  }

  return (
    <SheetScreen
      heading="Transaction Details"
      foot={<StepButtons label="Proceed" onNext={proceed} {...toLastStep} />}
    >
      <Subject>{`From ${clientName(sender)} to ${clientName(beneficiary)}`}</Subject>
      <FormFields fields={fields} field={field} />
    </SheetScreen>
  );
}

const filter = validators.name;

const fieldsWith = (countries: Choices<string>): FieldTable<typeof payoutDetails.initial> => ({
  refno: { label: 'Reference Number', icon: 'hashtag', filter: validators.numberOnly },
  occupation: { label: 'Occupation', icon: 'occu', filter },
  relationbene: { label: 'Relationship to Beneficiary', icon: 'user', filter },
  empname: { label: 'Employer', icon: 'occu', filter },
  fundsrc: { label: 'Source of Fund', icon: 'amount', filter },
  countrybirth: { label: 'Country (Birth)', icon: 'place', filter },
  nationality: { label: 'Nationality', icon: 'user', filter },
  country: { label: 'Sender Country', icon: 'place', kind: 'list', ...countries, hasSearch: true },
  amount: { label: 'Amount', icon: 'amount', keyboardType: 'decimal-pad' },
});
