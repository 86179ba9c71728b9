import { TarvoReceipt } from '../../../../flows/clients/TarvoReceipt';
import { useParams } from '../../../../navigation/useParams';
import { type RemittanceRoutes, to } from '../../routes';

export default function TarvoCashOutSuccess() {
  const { transaction = {}, number } = useParams<RemittanceRoutes['TarvoCashOutSuccess']>();
  return (
    <TarvoReceipt
      kind="Cash Out"
      transaction={transaction}
      number={number}
      newTransaction={to('TarvoCashOut')}
    />
  );
}
