import { ReviewDetails as Review, type Ends } from '../../../flows/registration/ReviewDetails';
import { useActions } from '../requests';
import { useOwner } from '../useOwner';

/** Closes the wizard with what the new account will be. */
export function ReviewDetails(ends: Ends) {
  const owner = useOwner();
  const { DealerRegistrationSubmit } = useActions();
  return (
    <Review
      {...ends}
      packageType="Dealer"
      known={owner}
      mobile={owner.mobileno}
      isWhole
      submit={DealerRegistrationSubmit}
    />
  );
}
