import { useState } from 'react';

import { shownNumber } from '../../../../api/answers';
import { CancelConfirmation } from '../../../../components/dialogs/CancelConfirmation';
import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { useOtp } from '../../../../components/useOtp';
import { beneficiaryName } from '../../../../flows/clients/cebuana';
import { Subject } from '../../../../flows/payment/Subject';
import { pesos } from '../../../../money';
import { useRequest } from '../../../../store/useRequest';
import type { SentCebuana } from '../../records/cebuana';
import { useActions } from '../../requests';
import { cebuanaRelease } from '../../requests/cebuana';
import { navigate } from '../../routes';
import { useReminder } from '../useHeldSend';
import { ReleasePage } from './ReleasePage';

/** Releases a send that is held until its member has given the code. */
export function EmailVerification({ held }: { held: SentCebuana }) {
  const { trackno } = held;
  const trackingNumber = shownNumber(trackno);
  const { CebuanaSendVerification, CebuanaResendVerification } = useActions();
  const [isLeaving, setIsLeaving] = useState(false);
  const release = useRequest(CebuanaSendVerification, {
    showsRefusal: true,
    onDone: () => otp.clear(),
  });
  const resending = useRequest(CebuanaResendVerification, { onReply: () => otp.onSent() });
  const otp = useOtp({
    startsOnReply: true,
    forget: release.clear,
    resend: () => resending.ask(trackno),
    validate: (code) => release.ask(code, held),
  });
  useReminder(cebuanaRelease(trackno, held.order));
  // The question is over once the send is released.
  if (isLeaving && release.reply) setIsLeaving(false);
  return (
    <>
      <ReleasePage
        otp={otp}
        refusal={release.refusal?.message}
        isResending={resending.isBusy}
        trackingNumber={trackingNumber}
        trackno={trackno}
        total={pesos(held.order.total)}
        request={release}
        onCancel={() => setIsLeaving(true)}
      >
        <Subject>{beneficiaryName(held.order.beneficiary)}</Subject>
        <ReadOnlyField label="Transaction Number" value={trackingNumber} />
      </ReleasePage>
      <CancelConfirmation
        visible={isLeaving}
        message="Are you sure you want to cancel?"
        onClose={() => {
          setIsLeaving(false);
          navigate('CebuanaClientList');
        }}
        onReturn={() => setIsLeaving(false)}
      />
    </>
  );
}
