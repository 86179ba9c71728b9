import { Checkbox } from '../../../../components/inputs/Checkbox';
import { FormFields, type FieldTable } from '../../../../components/inputs/FormFields';
import { SectionHeading } from '../../../../components/SectionHeading';
import { ClientForm } from '../../../../flows/clients/ClientForm';
import { manila } from '../../../../manila';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useShowError } from '../../../../store/useShowError';
import { useActions } from '../../requests';
import { useSendCountries } from '../../useSendCountries';
import { addressFields, blankAddress, clientRules } from './addressFields';

/** Registers a sender with the partner, who wants to know more than the network. */
export function MayaSenderForm() {
  const { velmoraToMayaAddClient } = useActions();
  const { countries } = useSendCountries();
  return (
    <ClientForm
      person="Sender"
      initial={blank}
      rules={({ isSame: _, ...sender }) => clientRules(sender, mayNotApply)}
      register={({ isSame: _, ...sender }) => {
        const birthDate = manila(sender.birthDate).format('YYYY-MM-DD');
        return velmoraToMayaAddClient({ ...sender, birthDate });
      }}
      onFailure={useShowError()}
      onTold={NavigationService.goBack}
    >
      {({ values, field }) => {
        const { isSame } = values;
        // Copied once: what is changed above later stays above.
        const copy = (same: boolean) => {
          field('isSame').onChangeText(same);
          permanent.forEach((name, index) => {
            const source = present[index];
            field(name).onChangeText(same && source ? values[source] : '');
          });
        };
        return (
          <>
            <SectionHeading title="Personal Information" />
            <FormFields fields={personal} field={field} />
            <SectionHeading title="Present Address" />
            <FormFields fields={addressFields(present, { countries })} field={field} />
            <SectionHeading title="Permanent Address" />
            <Checkbox label="Click here if same with present address" value={isSame} onChange={copy} />
            <FormFields fields={addressFields(permanent, { countries, disabled: isSame })} field={field} />
          </>
        );
      }}
    </ClientForm>
  );
}

const present = [
  'phouseNumber',
  'pstreet',
  'pbarangay',
  'pcity',
  'pprovince',
  'pzipcode',
  'pcountry',
] as const;
const permanent = [
  'ahouseNumber',
  'astreet',
  'abarangay',
  'acity',
  'aprovince',
  'azipcode',
  'acountry',
] as const;

/** In the partner's order. */
const blank = {
  firstName: '',
  middleName: '',
  lastName: '',
  mobileNumber: '',
  nationality: '',
  sourceOfIncome: '',
  birthDate: undefined as Date | undefined,
  placeOfBirth: '',
  occupation: '',
  ...blankAddress(present),
  ...blankAddress(permanent),
  /** The permanent address was copied from the present one. */
  isSame: false,
};

const mayNotApply = ['middleName', ...present.slice(0, -1), ...permanent] as const;

type Address = (typeof present | typeof permanent)[number];

const personal: FieldTable<Omit<typeof blank, Address | 'isSame'>> = {
  firstName: { label: 'First Name', icon: 'user' },
  middleName: { label: 'Middle Name', icon: 'user' },
  lastName: { label: 'Last Name', icon: 'user' },
  mobileNumber: { label: 'Mobile Number', kind: 'mobile' },
  birthDate: {
    label: 'Birth Date',
    kind: 'date',
    icon: 'date_icon',
    format: 'YYYY/MM/DD',
    maximumDate: 'today',
  },
  placeOfBirth: { label: 'Place of Birth', icon: 'place' },
  nationality: { label: 'Nationality', icon: 'user' },
  sourceOfIncome: { label: 'Source of Income', icon: 'amount' },
  occupation: { label: 'Occupation', icon: 'occu' },
};
