import { TarvoReceipt } from '../../../../flows/clients/TarvoReceipt';
import { useParams } from '../../../../navigation/useParams';
import { type SendMoneyRoutes, to } from '../../routes';

export default function TarvoCashInSuccess() {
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
