import { FormFields, type FormField } from '../../../../components/inputs/FormFields';
import { useForm } from '../../../../components/inputs/useForm';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { required, validators } from '../../../../validators';
import type { IdentifiedOrder, WesternAdditionalInformation } from '../../requests/westernUnion';
import { navigate } from '../../routes';
import { useCountryNames } from '../maya/useCountryNames';
import { fundSources, occupations, positionLevels, provinces, relationships, shortForm } from './choices';

/** Takes what the partner must know of the sender. */
export function AdditionalInformation({ order }: { order: IdentifiedOrder }) {
  const countries = useCountryNames();
  const { values, field, passes } = useForm(blank);

  function proceed() {
    const isRight = passes({
      city: required(values.city),
      province: required(values.province),
      postalCode: required(values.postalCode),
      occupation: required(values.occupation),
      positionLevel: required(values.positionLevel),
      relationshipToBeneficiary: required(values.relationshipToBeneficiary),
      employer: required(values.employer),
      sourceOfFund: required(values.sourceOfFund),
      country: required(countries.includes(values.country)),
      nationality: required(countries.includes(values.nationality)),
    });
    if (!isRight) return;
    const information = {
      ...values,
      relationshipToBeneficiary: shortForm(values.relationshipToBeneficiary),
      sourceOfFund: shortForm(values.sourceOfFund),
    };
    navigate('TransactionDetails', { order: { ...order, information } });
  }

  return (
    <SheetScreen heading="Additional Information" foot={<StepButtons onProceed={proceed} />}>
      <FormFields fields={fieldsWith(countries)} field={field} />
    </SheetScreen>
  );
}

const blank: WesternAdditionalInformation = {
  city: '',
  province: '',
  postalCode: '',
  occupation: '',
  positionLevel: '',
  relationshipToBeneficiary: '',
  employer: '',
  sourceOfFund: '',
  country: '',
  nationality: '',
};

const fieldsWith = (countries: readonly string[]): FormField<WesternAdditionalInformation>[] => [
  { name: 'city', label: 'City', filter: validators.letterOnlyWithSpace },
  { name: 'province', label: 'Province', kind: 'list', options: provinces, hasSearch: true },
  { name: 'postalCode', label: 'Postal Code', filter: validators.numberOnly },
  { name: 'occupation', label: 'Occupation', kind: 'list', options: occupations },
  { name: 'positionLevel', label: 'Position Level', kind: 'list', options: positionLevels },
  {
    name: 'relationshipToBeneficiary',
    label: 'Relationship To Beneficiary',
    kind: 'list',
    options: relationships,
  },
  { name: 'employer', label: 'Name of Employer / Business', filter: validators.letterOnlyWithSpace },
  { name: 'sourceOfFund', label: 'Source of Fund', kind: 'list', options: fundSources },
  { name: 'country', label: 'Country (Birth)', kind: 'list', options: countries, hasSearch: true },
  { name: 'nationality', label: 'Nationality', kind: 'list', options: countries, hasSearch: true },
];
