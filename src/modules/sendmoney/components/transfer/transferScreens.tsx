import { Receipt } from '../../../../flows/payment/Receipt';
import { useDraft } from '../../../../forms/Draft';
import { useParams } from '../../../../navigation/useParams';
import { withParams } from '../../../../navigation/withParams';
import { draft } from '../../../../store/draft';
import type { Texts, Transfer } from './Transfer';
import { TransferConfirmation } from './TransferConfirmation';
import { TransferEntry } from './TransferEntry';

/** The three screens of a transfer service. */
export function transferScreens<Values extends Texts, Quote extends object, Sent extends object>(
  transfer: Transfer<Values, Quote, Sent>,
) {
  const entered = draft(transfer.blank);
  return {
    Entry: () => <TransferEntry transfer={transfer} entered={useDraft(entered)} />,
    Confirmation: withParams(function Confirmation({ quote }: { quote: Quote }) {
      return <TransferConfirmation transfer={transfer} entered={useDraft(entered)} quote={quote} />;
    }, 'quote'),
    Receipt: function TransferReceipt() {
      const { sent = {} } = useParams<{ sent: Partial<Sent> }>();
      return <Receipt {...transfer.receipt(sent)} newTransaction={transfer.entry} />;
    },
  };
}
