import { TransactionSummary } from '../../../../components/TransactionSummary';
import { useParams } from '../../../../navigation/useParams';
import { useStore } from '../../../../store/store';
import { useSession } from '../../../../store/useSession';
import { useActions } from '../../requests';
import type { Transfer } from './Transfer';

interface TransferConfirmationProps<Field extends string, Quote extends object, Sent extends object> {
  transfer: Transfer<Field, Quote, Sent>;
}

/** Shows the quote that the form asked for, and sends exactly that. */
export function TransferConfirmation<Field extends string, Quote extends object, Sent extends object>({
  transfer,
}: TransferConfirmationProps<Field, Quote, Sent>) {
  const { quote } = useParams<{ quote: Quote }>();
  const actions = useActions();
  const signer = useSession();
  const record = useStore(({ login }) => login.session);
  const request = useStore(({ sendmoney }) => transfer.sent(sendmoney));
  if (!quote) return null;
  return (
    <TransactionSummary
      {...transfer.summary(quote)}
      missingPassword={transfer.missingPassword}
      buttonLabel={transfer.buttonLabel}
      request={request}
      onConfirm={(password) => transfer.send(actions, quote, signer, password, record)}
    />
  );
}
