import { Receipt } from '../../../../flows/payment/Receipt';
import { pesos } from '../../../../money';
import type { Route } from '../../../../navigation/routes';
import { useParams } from '../../../../navigation/useParams';
import type { SentForClient } from '../../records/clientOrder';

interface SendReceiptProps {
  partner: string;
  newTransaction: Route;
}

export function SendReceipt({ partner, newTransaction }: SendReceiptProps) {
  const { sent } = useParams<{ sent: SentForClient }>();
  return (
    <Receipt
      badge="Send Money"
      headline="Transaction completed!"
      subject={sent?.account}
      rows={[
        ['Service/Partner', partner],
        ['Sender', sent?.sender],
        ['Beneficiary', sent?.beneficiary],
        ['Currency', 'PHP - Philippine Peso'],
        ['Total Amount', pesos(sent?.total)],
      ]}
      number={sent?.number}
      newTransaction={newTransaction}
    />
  );
}
