import { Receipt } from '../../../../flows/payment/Receipt';
import { useParams } from '../../../../navigation/useParams';
import type { Texts, Transfer } from './Transfer';

interface TransferReceiptProps<Values extends Texts, Quote extends object, Sent extends object> {
  transfer: Transfer<Values, Quote, Sent>;
}

export function TransferReceipt<Values extends Texts, Quote extends object, Sent extends object>({
  transfer,
}: TransferReceiptProps<Values, Quote, Sent>) {
  const { sent = {} } = useParams<{ sent: Partial<Sent> }>();
  return <Receipt {...transfer.receipt(sent)} newTransaction={transfer.entry} />;
}
