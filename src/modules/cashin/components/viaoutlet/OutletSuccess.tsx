import { Receipt } from '../../../../flows/payment/Receipt';
import { useParams } from '../../../../navigation/useParams';
import { type CashInRoutes, to } from '../../routes';

export default function OutletSuccess() {
  const { amount = '', transnumber } = useParams<CashInRoutes['OutletSuccess']>();
  return (
    <Receipt
      frame="shareable"
      newTransaction={to('BankTransfer')}
      badge="CASH IN VIA VELMORA OUTLET"
      headline="Top up completed!"
      rows={[
        ['From', 'Velmora Outlet'],
        ['Destination', 'My Wallet'],
        ['Total Amount', `PHP ${amount}`],
      ]}
      number={transnumber}
      logo="velmorav2"
    />
  );
}
