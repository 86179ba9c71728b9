import { TarvoLookUp } from '../../../../flows/clients/TarvoLookUp';
import { useActions } from '../../requests';
import { navigate } from '../../routes';

export default function TarvoCashOut() {
  const actions = useActions();
  return (
    <TarvoLookUp
      codes={actions}
      find={actions.TarvoCheckReference}
      onFound={(transaction) => navigate('TarvoId', { transaction })}
    />
  );
}
