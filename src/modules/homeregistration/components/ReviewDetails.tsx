import { ReviewDetails as Review } from '../../../flows/registration/ReviewDetails';
import { useActions } from '../requests';
import { to } from '../routes';
import { useOwner } from '../useOwner';

/** Closes the wizard with what the new account will be. */
export function ReviewDetails() {
  const owner = useOwner();
  const { DealerRegistrationSubmit } = useActions();
  return (
    <Review
      packageType="Dealer"
      owner={owner}
      mobile={owner.mobileno}
      isWhole
      submit={DealerRegistrationSubmit}
      success={to('Login', { indexScreen: 6 })}
    />
  );
}
