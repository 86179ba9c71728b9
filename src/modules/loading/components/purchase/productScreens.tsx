import { PlanPicker } from './PlanPicker';
import type { Product } from './Product';
import { PurchaseReceipt } from './PurchaseReceipt';
import { PurchaseSummary } from './PurchaseSummary';

/** The three screens of a product. */
export function productScreens<Tab extends object, Plan extends object, Told>(
  product: Product<Tab, Plan, Told>,
) {
  return {
    Picker: () => <PlanPicker product={product} />,
    Summary: () => <PurchaseSummary product={product} />,
    Receipt: () => <PurchaseReceipt product={product} />,
  };
}
