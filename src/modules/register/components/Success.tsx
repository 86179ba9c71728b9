import { SuccessPage } from '../../../components/SuccessPage';
import { signInStep } from '../../../flows/registration/signInStep';
import { NavigationService } from '../../../navigation/NavigationService';
import { useStore } from '../../../store/store';
import { useActions } from '../../login/requests';

/** Signs a new member in, who has just registered; anyone else signs in by password. */
export default function Success() {
  const member = useStore(({ register }) => register.isRegSuccess);
  const { setVerifiedLogin } = useActions();

  function onContinue() {
    if (member.REGCODE && member.SYSTEM_KEY_TOKEN?.token) setVerifiedLogin(member);
    else NavigationService.navigate(...signInStep);
  }

  return <SuccessPage logo="qrx" color="#FFD548" action="Tap here to continue" onPress={onContinue} />;
}
