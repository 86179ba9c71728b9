import { TarvoLookUp } from '../../../../flows/clients/TarvoLookUp';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useActions } from '../../requests';

export default function TarvoCashOut() {
  const { TarvoCheckReference, SendOTP, ResendOTP, ValidateOTP } = useActions();
  return (
    <TarvoLookUp
      find={TarvoCheckReference}
      send={SendOTP}
      resend={ResendOTP}
      validate={ValidateOTP}
      onFound={(transaction) => NavigationService.navigate('TarvoId', { transaction })}
    />
  );
}
