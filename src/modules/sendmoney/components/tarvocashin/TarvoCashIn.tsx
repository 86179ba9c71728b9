import { TarvoLookUp } from '../../../../flows/clients/TarvoLookUp';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useActions } from '../../requests';

export default function TarvoCashIn() {
  const actions = useActions();
  return (
    <TarvoLookUp
      find={actions.TarvoCashInCheckReferenceNumber}
      check={actions.TransactionValidation}
      send={actions.SendOTP}
      resend={actions.ResendOTP}
      validate={actions.ValidateOTP}
      onFound={(transaction) => NavigationService.navigate('TarvoCashInFinalSummary', { transaction })}
    />
  );
}
