import { ReadOnlyField } from '../../../components/ReadOnlyField';
import { SectionHeading } from '../../../components/SectionHeading';
import { registration } from '../../../flows/registration/registration';
import { ReviewDetails as Review, type Ends } from '../../../flows/registration/ReviewDetails';
import { useForm } from '../../../forms/useForm';
import { useActions } from '../requests';
import { useOwner } from '../useOwner';

/** Closes the wizard with what the new account will be. */
export function ReviewDetails(ends: Ends) {
  const owner = useOwner();
  const { DealerRegistrationSubmit } = useActions();
  const { directReferral, placement, position, scode, answer } = useForm(registration).values;
  return (
    <Review
      {...ends}
      packageType="Dealer"
      known={{ ...owner, birthdate: '' }}
      mobile={owner.mobileno}
      submit={DealerRegistrationSubmit}
    >
      <SectionHeading title="Network Information" />
      <ReadOnlyField label="Direct Referral" value={directReferral} />
      <ReadOnlyField label="Placement" value={placement} />
      <ReadOnlyField label="Position" value={position === 'R' ? 'Right' : 'Left'} />
      <SectionHeading title="Other Information" />
      <ReadOnlyField label="Security Question" value={scode} />
      <ReadOnlyField label="Answer" value={answer} />
    </Review>
  );
}
