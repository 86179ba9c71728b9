import { shown } from '../../api/answers';
import { pesos } from '../../money';
import type { Route } from '../../navigation/routes';
import { Receipt } from '../payment/Receipt';
import { accountName, type TarvoTransaction } from './tarvo';

interface TarvoReceiptProps {
  kind: 'Cash In' | 'Cash Out';
  transaction: TarvoTransaction;
  number?: string;
  newTransaction: Route;
}

export function TarvoReceipt({ kind, transaction, number, newTransaction }: TarvoReceiptProps) {
  return (
    <Receipt
      badge={kind}
      headline="Transaction completed!"
      subject={accountName(transaction)}
      rows={[
        ['Transaction No.', number],
        ['Transaction Type', `Tarvo ${kind.replace(' ', '-')}`],
        ['Amount', pesos(transaction.amount)],
        ['Charge', pesos(transaction.transactionFee)],
        ['Total Amount', pesos(transaction.total)],
      ]}
      numberLabel="Reference No. "
      number={shown(transaction.objectId)}
      newTransaction={newTransaction}
    />
  );
}
