import { shown } from '../../../api/answers';
import { NavigationService } from '../../../navigation/NavigationService';
import { useParams } from '../../../navigation/useParams';
import { useStore } from '../../../store/useStore';
import { useActions } from '../requests';
import { navigate, type VerificationRoutes } from '../routes';
import { useNewMember } from '../useNewMember';
import { VerificationPage } from './VerificationPage';

export default function EmailVerification() {
  const params = useParams<VerificationRoutes['EmailVerification']>();
  const { isLoggedIn, session } = useStore(({ login }) => login);
  const newMember = useNewMember(params);
  const member = isLoggedIn ? session : newMember;
  const { requestEmailOTP, validateEmail } = useActions();
  const email = shown(member.EMAIL);
  const regcode = shown(member.REGCODE);

  return (
    <VerificationPage
      subject="email address"
      picture="verify_email"
      label="Verify Email"
      identity={{ label: 'Email Address', icon: 'email', value: email }}
      hint={`Is this address wrong? ${isLoggedIn ? 'You' : 'Once you are signed in, you'} can change it in Settings.`}
      send={() => requestEmailOTP(email, regcode)}
      validate={(code) => validateEmail({ email, regcode, ...code })}
      onLeave={NavigationService.goBack}
      onPassed={() =>
        isLoggedIn
          ? NavigationService.startAgain('KYCNavigator', { screen: 'Activation' })
          : navigate('MobileVerification', params)
      }
    />
  );
}
