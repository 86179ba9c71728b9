import { showDate } from '../../../../components/datepicker/dates';
import { useForm } from '../../../../components/inputs/useForm';
import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { SectionHeading } from '../../../../components/SectionHeading';
import { registration } from '../../../../flows/registration/registration';
import { fullName } from '../../../../fullName';
import { useStore } from '../../../../store/store';
import { WizardStep, type StepProps } from './WizardStep';

/** Shows the new member as they will be registered. */
export function ReviewDetails({ isBusy, ...step }: StepProps & { isBusy: boolean }) {
  const { values } = useForm(registration);
  const { FIRSTNAME, MIDDLENAME, LASTNAME } = useStore(({ login }) => login.session);
  return (
    <WizardStep {...step} title="Review all details" highlight="details" isBusy={isBusy}>
      <SectionHeading title="User Information" />
      <ReadOnlyField label="Fullname" value={fullName(values.fname, values.mname, values.lname)} />
      <ReadOnlyField label="Birthdate" value={showDate(values.bdate, 'MM/DD/YYYY')} />
      <ReadOnlyField label="Address" value={values.address} />
      <ReadOnlyField label="Email" value={values.email} />
      <SectionHeading title="Network Information" />
      <ReadOnlyField label="Direct Referral Regcode" value={values.directreferral} />
      <ReadOnlyField label="Direct Referral Name" value={fullName(FIRSTNAME, MIDDLENAME, LASTNAME)} />
      <ReadOnlyField label="Upline Regcode" value={values.placement} />
      <ReadOnlyField label="Position" value={values.position === 'R' ? 'Right' : 'Left'} />
      <SectionHeading title="Other Information" />
      <ReadOnlyField label="Security Question" value={values.question} />
      <ReadOnlyField label="Answer" value={values.answer} />
    </WizardStep>
  );
}
