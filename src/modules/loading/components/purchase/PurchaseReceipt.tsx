import { Receipt } from '../../../../flows/payment/Receipt';
import { useParams } from '../../../../navigation/useParams';
import type { Bought } from '../../requests/purchase';
import type { Product } from './Product';

interface PurchaseReceiptProps<Tab extends object, Plan extends object> {
  product: Product<Tab, Plan>;
}

export function PurchaseReceipt<Tab extends object, Plan extends object>({
  product,
}: PurchaseReceiptProps<Tab, Plan>) {
  const { cardType, loadType, mobile = '', transnumber = '' } = useParams<Bought<Tab, Plan>>();
  const isThere = cardType && loadType;
  return (
    <Receipt
      badge={product.badge}
      headline="Buy load completed!"
      rows={
        isThere ? product.receipt({ cardType, loadType, mobile, transnumber }, product.total(loadType)) : []
      }
      number={transnumber}
      newTransaction={product.picker}
    />
  );
}
