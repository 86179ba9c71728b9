import type { Answer } from '../../store/request';
import { transactionOTP as TransactionOTP } from '../payment/transactionOTP';
import type { CodeRequests } from '../payment/useOtpGate';
import { useQuotedSummary } from '../payment/useQuotedSummary';
import { ReferenceSearch } from './ReferenceSearch';
import type { TarvoTransaction } from './tarvo';

interface TarvoLookUpProps {
  codes: CodeRequests;
  find: (reference: string) => Answer<{ data: TarvoTransaction }>;
  onFound: (transaction: TarvoTransaction) => void;
}

/** Looks up a transaction of the Tarvo ride service, and leads on through the code gate. */
export function TarvoLookUp({ codes, find, onFound }: TarvoLookUpProps) {
  const way = useQuotedSummary({
    ...codes,
    quote: find,
    showsRefusal: true,
    open: ({ data }) => onFound(data),
  });
  return (
    <>
      <ReferenceSearch
        heading="Tarvo Check Reference"
        logo="tarvo"
        onSearch={(reference) => way.ask(reference)}
        search={way}
      />
      <TransactionOTP {...way.dialog} />
    </>
  );
}
