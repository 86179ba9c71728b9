import { useDraft } from '../../../../forms/Draft';
import { withParams } from '../../../../navigation/withParams';
import { draft, useDraftEnd } from '../../../../store/draft';
import type { Choice } from '../../plans';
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
    const entry = useDraft(entered);
    useDraftEnd(entry);
    // Another network's load is for another phone.
    return <PlanPicker product={product} onLeaveTab={() => entry.empty()} />;
  }

  return {
    Picker,
    Summary: withParams(
      function Summary(choice: Choice<Tab, Plan>) {
        return <PurchaseSummary product={product} entered={useDraft(entered)} {...choice} />;
      },
      'cardType',
      'loadType',
    ),
    Receipt: () => <PurchaseReceipt product={product} />,
  };
}
