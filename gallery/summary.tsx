import { useState } from 'react';

import { AvailableBalance } from '../src/flows/payment/AvailableBalance';
import { ReadOnlyField } from '../src/components/ReadOnlyField';
import { Subject } from '../src/flows/payment/Subject';
import { TransactionSummary } from '../src/flows/payment/TransactionSummary';
import { Intent } from '../src/store/request';

/** The last step before money moves. "Cancel" brings the button back. */
export function SummaryPage() {
  const [isBusy, setIsBusy] = useState(false);
  return (
    <TransactionSummary
      missingPassword="This field is required."
      fees={[['Transaction Fee', 'PHP 15.00']]}
      total="PHP 1,250,015.00"
      buttonLabel="Confirm and Send"
      request={{ ask: () => nothing, isBusy, cancel: () => setIsBusy(false) }}
      onConfirm={() => setIsBusy(true)}
      onCancel={() => setIsBusy(false)}
    >
      <AvailableBalance />
      <Subject>Santa Rosa Cooperative Rural Bank</Subject>
      <ReadOnlyField label="Mobile Number" value="09171234567" />
      <ReadOnlyField label="Customer Name" value="MARIA CLARA DE LOS SANTOS-VILLANUEVA" />
    </TransactionSummary>
  );
}

const nothing = new Intent(async () => undefined);
