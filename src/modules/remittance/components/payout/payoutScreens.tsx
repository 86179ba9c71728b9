import type { ComponentType } from 'react';

import { withParams } from '../../../../navigation/withParams';
import type { Payout, PayoutStep } from './Payout';
import { PayoutIdForm } from './PayoutIdForm';
import { PayoutLookUp } from './PayoutLookUp';
import { PayoutReceipt } from './PayoutReceipt';
import { PayoutSummary } from './PayoutSummary';

/** The four screens of a partner's payout. */
export function payoutScreens<Remittance extends object>(payout: Payout<Remittance>) {
  const step = (Screen: ComponentType<PayoutStep<Remittance>>) =>
    withParams(
      ({ remittance }: { remittance: Remittance }) => <Screen payout={payout} remittance={remittance} />,
      'remittance',
    );
  return {
    LookUp: () => <PayoutLookUp payout={payout} />,
    Summary: step(PayoutSummary),
    IdForm: step(PayoutIdForm),
    Receipt: step(PayoutReceipt),
  };
}
