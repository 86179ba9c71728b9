import { useDraft } from '../../../../forms/Draft';
import { draft, useDraftEnd } from '../../../../store/draft';
import { PlanPicker } from './PlanPicker';
import type { Product } from './Product';
import { PurchaseReceipt } from './PurchaseReceipt';
import { PurchaseSummary } from './PurchaseSummary';

/** The three screens of a product. */
export function productScreens<Tab extends object, Plan extends object, Told>(
  product: Product<Tab, Plan, Told>,
) {
  const entered = draft({ mobile: '', password: '' });

  function Picker() {
    useDraftEnd(useDraft(entered));
    return <PlanPicker product={product} />;
  }

  return {
    Picker,
    Summary: () => <PurchaseSummary product={product} entered={useDraft(entered)} />,
    Receipt: () => <PurchaseReceipt product={product} />,
  };
}
