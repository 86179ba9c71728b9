import { Colors } from '../../../../components/Colors';
import { useRegistration } from '../../../../flows/registration/requests';
import { Success } from '../../../../flows/registration/Success';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useParams } from '../../../../navigation/useParams';
import type { NetworkRoutes } from '../../routes';

export default function SuccessAddMember() {
  const { username = '' } = useParams<NetworkRoutes['SuccessAddMember']>();
  const { resetError } = useRegistration();
  return (
    <Success
      logo="qrx"
      color={Colors.colorPrimary}
      title="Wow! You have added a new network member!"
      username={username}
      action="Click here to continue"
      onContinue={() => {
        NavigationService.navigate('TabsWithDrawer');
        resetError();
      }}
    />
  );
}
