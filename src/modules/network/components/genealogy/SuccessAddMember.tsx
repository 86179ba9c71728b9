import { Colors } from '../../../../components/Colors';
import { Success } from '../../../../flows/registration/Success';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useActions } from '../../../homeregistration/requests';

export default function SuccessAddMember() {
  const { resetError } = useActions();
  return (
    <Success
      logo="qrx"
      color={Colors.colorPrimary}
      title="Wow! You have added a new network member!"
      action="Click here to continue"
      onContinue={() => {
        NavigationService.navigate('TabsWithDrawer');
        resetError();
      }}
    />
  );
}
