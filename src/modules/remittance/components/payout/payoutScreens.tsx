import type { ComponentType } from 'react';

import { useParams } from '../../../../navigation/useParams';
import type { Payout } from './Payout';
import { PayoutIdForm } from './PayoutIdForm';
import { PayoutLookUp } from './PayoutLookUp';
import { PayoutReceipt } from './PayoutReceipt';
import { PayoutSummary } from './PayoutSummary';

/** The four screens of a partner's payout. */
export function payoutScreens<Remittance extends object>(payout: Payout<Remittance>) {
  type Step = ComponentType<{ payout: Payout<Remittance>; remittance: Remittance }>;
  const step = (Screen: Step) =>
    function PayoutStep() {
      const { remittance } = useParams<{ remittance: Remittance }>();
      return remittance && <Screen payout={payout} remittance={remittance} />;
    };
  return {
    LookUp: () => <PayoutLookUp payout={payout} />,
    Summary: step(PayoutSummary),
    IdForm: step(PayoutIdForm),
    Receipt: step(PayoutReceipt),
  };
}
