import { shown } from '../../../api/answers';
import { signInStep } from '../../../flows/registration/signInStep';
import { NavigationService } from '../../../navigation/NavigationService';
import { useParams } from '../../../navigation/useParams';
import { useActions } from '../requests';
import { navigate, type VerificationRoutes } from '../routes';
import { useNewMember } from '../useNewMember';
import { VerificationPage } from './VerificationPage';

export default function MobileVerification() {
  const params = useParams<VerificationRoutes['MobileVerification']>();
  const member = useNewMember(params);
  const { requestMobileOTP, validateMobile } = useActions();
  const regcode = shown(member.REGCODE);
  const mobileNumber = shown(member.MOBILE).replace(/^(0|\+?63)9/, '9');

  return (
    <VerificationPage
      subject="mobile number"
      picture="verify_mobile"
      label="Verify Mobile"
      identity={{ label: 'Phone Number', hasLogo: 'mobile', value: mobileNumber }}
      send={() => requestMobileOTP(mobileNumber, regcode)}
      validate={(code) => validateMobile({ mobileNumber, regcode, ...code })}
      onLeave={() => NavigationService.navigate(...signInStep)}
      onPassed={() => navigate('SuccessScreen', params)}
    />
  );
}
