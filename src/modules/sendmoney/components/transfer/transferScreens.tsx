import { useDraft } from '../../../../forms/Draft';
import { draft } from '../../../../store/draft';
import type { Texts, Transfer } from './Transfer';
import { TransferConfirmation } from './TransferConfirmation';
import { TransferEntry } from './TransferEntry';
import { TransferReceipt } from './TransferReceipt';

/** The three screens of a transfer service. */
export function transferScreens<Values extends Texts, Quote extends object, Sent extends object>(
  transfer: Transfer<Values, Quote, Sent>,
) {
  const entered = draft(transfer.blank);
  return {
    Entry: () => <TransferEntry transfer={transfer} entered={useDraft(entered)} />,
    Confirmation: () => <TransferConfirmation transfer={transfer} entered={useDraft(entered)} />,
    Receipt: () => <TransferReceipt transfer={transfer} />,
  };
}
