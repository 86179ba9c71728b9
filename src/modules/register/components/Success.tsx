import { signInStep } from '../../../flows/registration/signInStep';
import { Success as AccountCreated } from '../../../flows/registration/Success';
import { NavigationService } from '../../../navigation/NavigationService';
import { useParams } from '../../../navigation/useParams';
import { useScreenBack } from '../../../navigation/useScreenBack';
import { useStore } from '../../../store/useStore';
import { useActions } from '../../login/requests';
import type { VerificationRoutes } from '../routes';

/** Signs a new member in, who has just registered; anyone else signs in by password. */
export default function Success() {
  const { username = '' } = useParams<VerificationRoutes['SuccessScreen']>();
  const member = useStore(({ register }) => register.isRegSuccess);
  const { setVerifiedLogin } = useActions();

  const toSignIn = () => NavigationService.navigate(...signInStep);
  // Beneath lies the form of a code that is used.
  useScreenBack(toSignIn);

  function onContinue() {
    if (member.REGCODE && member.SYSTEM_KEY_TOKEN?.token) setVerifiedLogin(member);
    else toSignIn();
  }

  return (
    <AccountCreated
      logo="qrx"
      color="#FFD548"
      username={username}
      action="Tap here to continue"
      onContinue={onContinue}
    />
  );
}
