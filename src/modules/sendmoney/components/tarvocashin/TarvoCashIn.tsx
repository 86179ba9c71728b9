import { TarvoLookUp } from '../../../../flows/clients/TarvoLookUp';
import { useActions } from '../../requests';
import { navigate } from '../../routes';

export default function TarvoCashIn() {
  const actions = useActions();
  return (
    <TarvoLookUp
      find={actions.TarvoCashInCheckReferenceNumber}
      check={actions.TransactionValidation}
      send={actions.SendOTP}
      resend={actions.ResendOTP}
      validate={actions.ValidateOTP}
      onFound={(transaction) => navigate('TarvoCashInFinalSummary', { transaction })}
    />
  );
}
