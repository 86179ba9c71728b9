import { use } from 'react';

import { SuccessPage } from '../../../../components/SuccessPage';
import { useActions } from '../../requests';
import { SignupContext } from './SignupContext';

/** Closes the sign-up. */
export function Success() {
  const { setIndexScreen } = use(SignupContext);
  const { resetError } = useActions();
  return (
    <SuccessPage
      logo="solvano"
      title={'Wow! Your account\nhas been created.'}
      note="Thanks for that, you're all set."
      action="Proceed to account sign in"
      onPress={() => {
        resetError();
        setIndexScreen(1);
      }}
    />
  );
}
