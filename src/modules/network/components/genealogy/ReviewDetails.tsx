import { fullName } from '../../../../api/fullName';
import { showDate } from '../../../../components/datepicker/dates';
import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { SectionHeading } from '../../../../components/SectionHeading';
import { dealerRegistration, registration } from '../../../../flows/registration/registration';
import { useForm } from '../../../../forms/useForm';
import { isRefusal, useErrorHandler } from '../../../../store/reportError';
import { useStore } from '../../../../store/store';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { useActions } from '../../../homeregistration/requests';
import { navigate } from '../../routes';
import { WizardStep, type StepProps } from './WizardStep';

interface ReviewDetailsProps extends StepProps {
  /** The tree may be another one by now. */
  onChanged: () => void;
}

/** Shows the new member as they will be registered, and registers them. */
export function ReviewDetails({ onNext, onChanged, ...step }: ReviewDetailsProps) {
  const { values } = useForm(registration);
  const { lname, fname, mname, bdate, email, address } = values;
  const birthdate = showDate(bdate, 'MM/DD/YYYY');
  const { mobile } = useSession();
  const handleError = useErrorHandler();
  const { FIRSTNAME, MIDDLENAME, LASTNAME } = useStore(({ login }) => login.session);
  const submitting = useRequest(useActions().DealerRegistrationSubmit, {
    onReply({ username }) {
      onNext();
      navigate('SuccessAddMember', { username });
    },
    onUnclear: onNext,
    onOver: onChanged,
    onFailure(error) {
      handleError(error);
      if (isRefusal(error)) onChanged();
    },
    about: values.username,
  });

  function submit() {
    const owner = {
      lastname: lname,
      firstname: fname,
      middlename: mname,
      birthdate,
      zipcode: '3003',
      mobileno: mobile,
      email,
      address,
    };
    submitting.ask(dealerRegistration(values, owner, ['answer', 'trackno', 'scode']));
  }

  // What is being sent can't be called off: Back only closes the wizard.
  const way = submitting.isBusy ? { onClose: onNext } : step;
  return (
    <WizardStep
      {...way}
      title="Review all details"
      highlight="details"
      isBusy={submitting.isBusy}
      onNext={submit}
    >
      <SectionHeading title="User Information" />
      <ReadOnlyField label="Fullname" value={fullName(fname, mname, lname)} />
      <ReadOnlyField label="Birthdate" value={birthdate} />
      <ReadOnlyField label="Address" value={address} />
      <ReadOnlyField label="Email" value={email} />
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
