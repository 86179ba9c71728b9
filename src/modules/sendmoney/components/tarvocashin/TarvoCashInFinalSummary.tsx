import { shown } from '../../../../api/answers';
import { TarvoSummary } from '../../../../flows/clients/TarvoSummary';
import { useParams } from '../../../../navigation/useParams';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { useActions } from '../../requests';
import type { SendMoneyRoutes } from '../../routes';

export default function TarvoCashInFinalSummary() {
  const { transaction = {} } = useParams<SendMoneyRoutes['TarvoCashInFinalSummary']>();
  const member = useSession();
  const paying = useRequest(useActions().TarvoCashInSubmitTransaction, {
    about: `Reference Number ${shown(transaction.objectId)}`,
  });
  return (
    <TarvoSummary
      transaction={transaction}
      request={paying}
      onConfirm={(password) => paying.ask(transaction, password, member)}
    />
  );
}
