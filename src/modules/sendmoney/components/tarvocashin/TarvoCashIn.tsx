import { TarvoLookUp } from '../../../../flows/clients/TarvoLookUp';
import { useActions } from '../../requests';
import { navigate } from '../../routes';

export default function TarvoCashIn() {
  const actions = useActions();
  return (
    <TarvoLookUp
      codes={actions}
      find={actions.TarvoCashInCheckReferenceNumber}
      onFound={(transaction) => navigate('TarvoCashInFinalSummary', { transaction })}
    />
  );
}
