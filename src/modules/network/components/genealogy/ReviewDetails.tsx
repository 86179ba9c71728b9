import { fullName } from '../../../../api/fullName';
import { showDate } from '../../../../components/datepicker/dates';
import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { SectionHeading } from '../../../../components/SectionHeading';
import { dealerRegistration, registration } from '../../../../flows/registration/registration';
import { useRegistration } from '../../../../flows/registration/requests';
import { useForm } from '../../../../forms/useForm';
import { isRefusal, useErrorHandler } from '../../../../store/reportError';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { navigate } from '../../routes';
import { WizardStep, type StepProps } from './WizardStep';

interface ReviewDetailsProps extends StepProps {
  /** The tree may be another one by now. */
  onChanged: () => void;
}

/** Shows the new member as they will be registered, and registers them. */
export function ReviewDetails({ onChanged, ...step }: ReviewDetailsProps) {
  const { values } = useForm(registration);
  const { mobile } = useSession();
  const known = { birthdate: showDate(values.birthdate, 'MM/DD/YYYY'), mobileno: mobile };
  // Here the question's number travels behind its answer.
  const { scode, m_code, c_code, ...form } = dealerRegistration(values, known);
  const handleError = useErrorHandler();
  const { FIRSTNAME, MIDDLENAME, LASTNAME } = useStore(({ login }) => login.session);
  const submitting = useRequest(useRegistration().DealerRegistrationSubmit, {
    onReply({ username }) {
      step.onNext();
      navigate('SuccessAddMember', { username });
    },
    // The tree tells whether the place is taken. What was typed stays for another try.
    onUnclear() {
      step.onNext();
      onChanged();
    },
    onDone: onChanged,
    onFailure(error) {
      handleError(error);
      if (isRefusal(error)) onChanged();
    },
  });

  return (
    <WizardStep
      {...step}
      isLast
      title="Review all details"
      highlight="details"
      isBusy={submitting.isBusy}
      onNext={() => submitting.ask({ ...form, scode, m_code, c_code })}
    >
      <SectionHeading title="User Information" />
      <ReadOnlyField label="Fullname" value={fullName(form.firstname, form.middlename, form.lastname)} />
      <ReadOnlyField label="Birthdate" value={form.birthdate} />
      <ReadOnlyField label="Address" value={form.address} />
      <ReadOnlyField label="Email" value={form.email} />
      <SectionHeading title="Network Information" />
      <ReadOnlyField label="Direct Referral Regcode" value={form.directReferral} />
      <ReadOnlyField label="Direct Referral Name" value={fullName(FIRSTNAME, MIDDLENAME, LASTNAME)} />
      <ReadOnlyField label="Upline Regcode" value={form.placement} />
      <ReadOnlyField label="Position" value={form.position === 'R' ? 'Right' : 'Left'} />
      <SectionHeading title="Other Information" />
      <ReadOnlyField label="Security Question" value={values.scode} />
      <ReadOnlyField label="Answer" value={form.answer} />
    </WizardStep>
  );
}
