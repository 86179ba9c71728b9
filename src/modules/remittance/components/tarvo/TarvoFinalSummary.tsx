import { shown } from '../../../../api/answers';
import { TarvoSummary } from '../../../../flows/clients/TarvoSummary';
import { useParams } from '../../../../navigation/useParams';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { useActions } from '../../requests';
import type { RemittanceRoutes } from '../../routes';

export default function TarvoFinalSummary() {
  const { transaction = {}, account = {} } = useParams<RemittanceRoutes['TarvoFinalSummary']>();
  const member = useSession();
  const paying = useRequest(useActions().TarvoSubmitTransaction, {
    about: `Reference Number ${shown(transaction.objectId)}`,
  });
  return (
    <TarvoSummary
      transaction={transaction}
      request={paying}
      onConfirm={(password) => paying.ask(transaction, account, password, member)}
    />
  );
}
