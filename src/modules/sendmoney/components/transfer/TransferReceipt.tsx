import { Receipt } from '../../../../components/receipt/Receipt';
import { useStore } from '../../../../store/store';
import type { Transfer } from './Transfer';

interface TransferReceiptProps<Field extends string, Quote extends object, Sent extends object> {
  transfer: Transfer<Field, Quote, Sent>;
}

export function TransferReceipt<Field extends string, Quote extends object, Sent extends object>({
  transfer,
}: TransferReceiptProps<Field, Quote, Sent>) {
  const { data } = useStore(({ sendmoney }) => transfer.sent(sendmoney));
  return <Receipt {...transfer.receipt(data)} newTransaction={transfer.entry} />;
}
