import { Receipt } from '../../../../flows/payment/Receipt';
import { useParams } from '../../../../navigation/useParams';
import { type SendMoneyRoutes, to } from '../../routes';

export default function ForexVudevSuccess() {
  const { sent } = useParams<SendMoneyRoutes['ForexVudevSuccess']>();
  return (
    <Receipt
      headline="Sucessfully sent!!"
      rows={[
        ['Destination', sent?.clientregcode],
        ['Total Amount', sent?.total],
      ]}
      number={sent?.trackingno}
      newTransaction={to('ForexVudev')}
    />
  );
}
