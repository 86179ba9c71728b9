import { ReviewDetails as Review } from '../../../flows/registration/ReviewDetails';
import { useActions } from '../requests';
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
      success={['HomeRegistrationNavigator', { screen: 'Login', params: { indexScreen: 6 } }]}
    />
  );
}
