import { answerAll } from '../../../../components/inputs/answerAll';
import { FormFields, type FieldTable } from '../../../../components/inputs/FormFields';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { toLastStep } from '../../../../components/toLastStep';
import { reloadMissing, type Choices } from '../../../../flows/useChoices';
import { useForm } from '../../../../forms/useForm';
import { validators } from '../../../../validators';
import type { IdentifiedOrder, WesternAdditionalInformation } from '../../records/westernUnion';
import { navigate } from '../../routes';
import { useSendCountries } from '../../useSendCountries';
import { fundSources, occupations, positionLevels, provinces, relationships } from './choices';
import { senderInformation } from './westernOrder';

/** Takes what the partner must know of the sender. */
export function AdditionalInformation({ order }: { order: IdentifiedOrder }) {
  const { countries } = useSendCountries();
  const fields = fieldsWith(countries);
  const { values, field, passes } = useForm(senderInformation);

  function proceed() {
    reloadMissing(countries);
    if (!passes(answerAll(fields, values))) return;
    navigate('TransactionDetails', { order: { ...order, information: values } });
  }

  return (
    <SheetScreen
      heading="Additional Information"
      foot={<StepButtons label="Proceed" onNext={proceed} {...toLastStep} />}
    >
      <FormFields fields={fields} field={field} />
    </SheetScreen>
  );
}

const fieldsWith = (countries: Choices<string>): FieldTable<WesternAdditionalInformation> => ({
  city: { label: 'City', icon: 'place', filter: validators.letterOnlyWithSpace },
  province: { label: 'Province', icon: 'place', kind: 'list', options: provinces, hasSearch: true },
  postalCode: { label: 'Postal Code', icon: 'hashtag', filter: validators.numberOnly },
  occupation: { label: 'Occupation', icon: 'occu', kind: 'list', options: occupations },
  positionLevel: { label: 'Position Level', icon: 'occu', kind: 'list', options: positionLevels },
  relationshipToBeneficiary: {
    label: 'Relationship To Beneficiary',
    icon: 'user',
    kind: 'list',
    options: relationships,
  },
  employer: { label: 'Name of Employer / Business', icon: 'occu', filter: validators.letterOnlyWithSpace },
  sourceOfFund: { label: 'Source of Fund', icon: 'amount', kind: 'list', options: fundSources },
  country: { label: 'Country (Birth)', icon: 'place', kind: 'list', ...countries, hasSearch: true },
  nationality: { label: 'Nationality', icon: 'user', kind: 'list', ...countries, hasSearch: true },
});
