import { answerAll } from '../../../components/inputs/answerAll';
import { FormFields, type FieldTable } from '../../../components/inputs/FormFields';
import { SectionHeading } from '../../../components/SectionHeading';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { useForm } from '../../../forms/useForm';
import { useOnFront } from '../../../navigation/useOnFront';
import { useOnOpen } from '../../../navigation/useOnOpen';
import type { Way } from '../../../components/useSteps';
import type { Question } from '../../../store/useRequest';
import { required, validators } from '../../../validators';
import type { Insurer, Offer } from '../Insurer';
import { entered, type Beneficiary, type Entered } from '../order';
import { ProductBox } from './ProductBox';

interface AssuredDetailsProps<Terms extends object> extends Way {
  insurer: Insurer<Terms>;
  offer: Offer;
  /** asks for what the purchase must know of it */
  asking: Question<[]>;
  /** That is known. */
  isSettled: boolean;
}

/** Asks whom the policy covers. */
export function AssuredDetails<Terms extends object>({
  insurer,
  offer,
  asking,
  isSettled,
  onNext,
  onBack,
}: AssuredDetailsProps<Terms>) {
  const { askTerms, middleNames } = insurer;
  const { values, field, passes, clear } = useForm(entered);
  useOnOpen(clear);
  // Also after a summary: its price may have been refused as an old one.
  useOnFront(() => {
    if (askTerms) asking.ask();
  });

  function proceed() {
    if (!isSettled) return asking.ask();
    const isComplete = passes({
      ...answerAll(fields, values),
      middlename: middleNames === 'required' && required(values.middlename),
      mobileno: [required(values.mobileno), values.mobileno.length < 11 && 'Invalid mobile number.'],
      emailaddress: [
        required(values.emailaddress),
        !validators.emailChecker(values.emailaddress) && 'Invalid Email',
      ],
    });
    if (isComplete) onNext();
  }

  return (
    <SheetScreen
      foot={
        <StepButtons
          label={!isSettled && asking.error ? 'Retry' : middleNames ? 'Next' : 'Proceed'}
          isBusy={asking.isBusy}
          onNext={proceed}
          onCancel={onBack}
        />
      }
    >
      {!middleNames && (
        <>
          <SectionHeading title={insurer.name} />
          <ProductBox picture={offer.picture} name={offer.label} />
          <SectionHeading title="Input Information" />
        </>
      )}
      <FormFields fields={{ ...fields, middlename: middleNames && fields.middlename }} field={field} />
    </SheetScreen>
  );
}

const filter = validators.letterOnlyWithSpace;

const fields: FieldTable<Omit<Entered, keyof Beneficiary>> = {
  firstname: { label: 'First Name', icon: 'user', filter },
  middlename: { label: 'Middle Name', icon: 'user', filter },
  lastname: { label: 'Last Name', icon: 'user', filter },
  date: { label: 'Birth Date', icon: 'calendar', kind: 'date', maximumDate: 'today' },
  occupation: { label: 'Occupation', icon: 'occu', filter },
  mobileno: {
    label: 'Mobile Number',
    icon: 'mobile1',
    keyboardType: 'numeric',
    maxLength: 11,
    filter: validators.mobileNumber,
  },
  emailaddress: { label: 'Email Address', icon: 'email', keyboardType: 'email-address' },
  address: { label: 'Address', icon: 'place' },
};
