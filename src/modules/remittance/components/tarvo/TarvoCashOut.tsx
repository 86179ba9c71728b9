import { TarvoLookUp } from '../../../../flows/clients/TarvoLookUp';
import { useActions } from '../../requests';
import { navigate } from '../../routes';

export default function TarvoCashOut() {
  const { TarvoCheckReference, SendOTP, ResendOTP, ValidateOTP } = useActions();
  return (
    <TarvoLookUp
      find={TarvoCheckReference}
      send={SendOTP}
      resend={ResendOTP}
      validate={ValidateOTP}
      onFound={(transaction) => navigate('TarvoId', { transaction })}
    />
  );
}
