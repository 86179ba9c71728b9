import { Receipt } from '../../../../flows/payment/Receipt';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useParams } from '../../../../navigation/useParams';
import { useActions } from '../../requests';
import type { Transfer } from './Transfer';

interface TransferReceiptProps<Field extends string, Quote extends object, Sent extends object> {
  transfer: Transfer<Field, Quote, Sent>;
}

export function TransferReceipt<Field extends string, Quote extends object, Sent extends object>({
  transfer,
}: TransferReceiptProps<Field, Quote, Sent>) {
  const { sent = {} } = useParams<{ sent: Partial<Sent> }>();
  const { fetchfund } = useActions();

  // An old balance would look as if nothing was sent, and invite to send again.
  useOnOpen(fetchfund);

  return <Receipt {...transfer.receipt(sent)} newTransaction={transfer.entry} />;
}
