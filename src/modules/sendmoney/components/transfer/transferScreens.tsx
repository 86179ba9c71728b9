import type { Transfer } from './Transfer';
import { TransferConfirmation } from './TransferConfirmation';
import { TransferEntry } from './TransferEntry';
import { TransferReceipt } from './TransferReceipt';

/** The three screens of a transfer service. */
export function transferScreens<Field extends string, Quote extends object, Sent extends object>(
  transfer: Transfer<Field, Quote, Sent>,
) {
  return {
    Entry: () => <TransferEntry transfer={transfer} />,
    Confirmation: () => <TransferConfirmation transfer={transfer} />,
    Receipt: () => <TransferReceipt transfer={transfer} />,
  };
}
