import { Receipt } from '../../../../flows/payment/Receipt';
import { useParams } from '../../../../navigation/useParams';
import type { Bought } from '../../plans';
import type { Product } from './Product';

interface PurchaseReceiptProps<Tab extends object, Plan extends object> {
  product: Product<Tab, Plan>;
}

export function PurchaseReceipt<Tab extends object, Plan extends object>({
  product,
}: PurchaseReceiptProps<Tab, Plan>) {
  const { cardType, loadType, mobile = '', transnumber = '' } = useParams<Bought<Tab, Plan>>();
  const rows =
    cardType && loadType
      ? product.receipt({ cardType, loadType, mobile, transnumber }, product.total(loadType))
      : [];
  return (
    <Receipt
      badge={product.badge}
      headline="Buy load completed!"
      subject={rows.some(([, value]) => value === mobile) ? undefined : mobile}
      rows={rows}
      number={transnumber}
      newTransaction={product.picker}
    />
  );
}
