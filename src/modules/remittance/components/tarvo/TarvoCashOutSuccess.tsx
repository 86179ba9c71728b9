import { TarvoReceipt } from '../../../../flows/clients/TarvoReceipt';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useParams } from '../../../../navigation/useParams';
import { useActions } from '../../../home/requests';
import { type RemittanceRoutes, to } from '../../routes';

export default function TarvoCashOutSuccess() {
  const { transaction = {}, number } = useParams<RemittanceRoutes['TarvoCashOutSuccess']>();
  useOnOpen(useActions().fetchfund);
  return (
    <TarvoReceipt
      kind="Cash Out"
      transaction={transaction}
      number={number}
      newTransaction={to('TarvoCashOut')}
    />
  );
}
