import { FormFields, type FieldTable } from '../../../../components/inputs/FormFields';
import { SectionHeading } from '../../../../components/SectionHeading';
import { ClientForm } from '../../../../flows/clients/ClientForm';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useShowError } from '../../../../store/useShowError';
import { useActions } from '../../requests';
import { useSendCountries } from '../../useSendCountries';
import { addressFields, blankAddress, clientRules } from './addressFields';

export function MayaBeneficiaryForm() {
  const { velmoraToMayaAddBeneficiary } = useActions();
  const { countries } = useSendCountries();
  return (
    <ClientForm
      person="Beneficiary"
      initial={blank}
      rules={(beneficiary) => clientRules(beneficiary, address.slice(0, -1))}
      register={velmoraToMayaAddBeneficiary}
      onFailure={useShowError('error')}
      onTold={NavigationService.goBack}
    >
      {({ field }) => (
        <>
          <SectionHeading title="Personal Information" />
          <FormFields fields={personal} field={field} />
          <SectionHeading title="Address" />
          <FormFields fields={addressFields(address, { countries })} field={field} />
        </>
      )}
    </ClientForm>
  );
}

const address = [
  'bHouseNumber',
  'bStreet',
  'bBarangay',
  'bCity',
  'bProvince',
  'bZipcode',
  'bCountry',
] as const;

/** In the partner's order. */
const blank = {
  firstName: '',
  middleName: '',
  lastName: '',
  mobileNumber: '',
  ...blankAddress(address),
};

const personal: FieldTable<Omit<typeof blank, (typeof address)[number]>> = {
  firstName: { label: 'First Name', icon: 'user' },
  middleName: { label: 'Middle Name', icon: 'user' },
  lastName: { label: 'Last Name', icon: 'user' },
  mobileNumber: { label: 'Mobile Number', kind: 'mobile' },
};
