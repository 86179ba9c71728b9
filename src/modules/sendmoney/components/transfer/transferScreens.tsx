import { draft } from '../../../../store/draft';
import { byField } from './byField';
import type { Transfer } from './Transfer';
import { TransferConfirmation } from './TransferConfirmation';
import { TransferEntry } from './TransferEntry';
import { TransferReceipt } from './TransferReceipt';

/** The three screens of a transfer service. */
export function transferScreens<Field extends string, Quote extends object, Sent extends object>(
  transfer: Transfer<Field, Quote, Sent>,
) {
  const entered = draft(byField(transfer.fields, () => ''));
  return {
    Entry: () => <TransferEntry transfer={transfer} entered={entered} />,
    Confirmation: () => <TransferConfirmation transfer={transfer} entered={entered} />,
    Receipt: () => <TransferReceipt transfer={transfer} />,
  };
}
