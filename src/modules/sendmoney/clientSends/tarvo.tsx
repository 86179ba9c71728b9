import { TarvoLookUp } from '../../../flows/clients/TarvoLookUp';
import { TarvoReceipt } from '../../../flows/clients/TarvoReceipt';
import { TarvoSummary } from '../../../flows/clients/TarvoSummary';
import { useParams } from '../../../navigation/useParams';
import { useRequest } from '../../../store/useRequest';
import { useActions } from '../requests';
import { navigate, type SendMoneyRoutes, to } from '../routes';

export function LookUp() {
  const actions = useActions();
  return (
    <TarvoLookUp
      codes={actions}
      find={actions.TarvoCashInCheckReferenceNumber}
      onFound={(transaction) => navigate('TarvoCashInFinalSummary', { transaction })}
    />
  );
}

export function Confirmation() {
  const { transaction = {} } = useParams<SendMoneyRoutes['TarvoCashInFinalSummary']>();
  const paying = useRequest(useActions().TarvoCashInSubmitTransaction);
  return (
    <TarvoSummary
      transaction={transaction}
      request={paying}
      onConfirm={(password) => paying.ask(transaction, password)}
    />
  );
}

export function Receipt() {
  const { transaction = {}, number } = useParams<SendMoneyRoutes['TarvoCashInSuccess']>();
  return (
    <TarvoReceipt
      kind="Cash In"
      transaction={transaction}
      number={number}
      newTransaction={to('TarvoCashIn')}
    />
  );
}
