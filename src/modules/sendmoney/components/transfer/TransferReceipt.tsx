import { Receipt } from '../../../../flows/payment/Receipt';
import { useParams } from '../../../../navigation/useParams';
import type { Transfer } from './Transfer';

interface TransferReceiptProps<Field extends string, Quote extends object, Sent extends object> {
  transfer: Transfer<Field, Quote, Sent>;
}

export function TransferReceipt<Field extends string, Quote extends object, Sent extends object>({
  transfer,
}: TransferReceiptProps<Field, Quote, Sent>) {
  const { sent = {} } = useParams<{ sent: Partial<Sent> }>();
  return <Receipt {...transfer.receipt(sent)} newTransaction={transfer.entry} />;
}
