import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { shown } from '../../../../api/answers';
import { CodeDialog } from '../../../../components/dialogs/CodeDialog';
import { Strong } from '../../../../components/Strong';
import { useOtp } from '../../../../components/useOtp';
import { Total } from '../../../../flows/payment/Total';
import { addMoney, pesos } from '../../../../money';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import type { MayaQuote } from '../../records/maya';
import { useActions } from '../../requests';
import { endTransfer, mayaRelease, type MayaLog } from '../../requests/maya';
import { startAgain } from '../../routes';
import { useHeldSend, useReminder } from '../useHeldSend';

interface HeldTransferProps {
  log: MayaLog;
  /** Later, the partner doesn't tell it any more. */
  quote?: MayaQuote;
}

/** Releases a transfer that the partner holds, with the code that went to the member. */
export function HeldTransfer({ log, quote }: HeldTransferProps) {
  const { velmoraToMayaOTPSubmit, velmoraToMayaResendVerification } = useActions();
  const { MOBILE, EMAIL } = useStore(({ login }) => login.session);
  const isFocused = useIsFocused();
  const { trackingNumber } = log;

  const releasing = useRequest(velmoraToMayaOTPSubmit, {
    onReply: endTransfer,
    // It is told under the code.
    showsRefusal: true,
  });
  const release = mayaRelease(trackingNumber, quote);
  useReminder(release);
  const held = useHeldSend(release, releasing);
  const isOnHold = !held || held.is === 'waits' || held.is === 'runs';
  const isReleasedElsewhere = held?.isReleasedElsewhere;
  useEffect(() => {
    // That page has told it.
    if (isFocused && isReleasedElsewhere) closeFlow();
  }, [isFocused, isReleasedElsewhere]);
  const resending = useRequest(velmoraToMayaResendVerification, { onReply: () => otp.onSent() });
  const otp = useOtp({
    forget: releasing.clear,
    resend: () => resending.ask(trackingNumber),
    validate: (code) => releasing.ask(trackingNumber, code, quote),
  });

  return (
    <CodeDialog
      {...otp}
      visible={isFocused}
      ignoresBack
      hasCancel
      title="OTP Verification"
      message={
        isOnHold ? (
          <>
            {'This transaction is currently on hold. Verification code has been sent to '}
            <Strong>{shown(MOBILE)}</Strong>
            {' and '}
            <Strong>{shown(EMAIL)}</Strong>
            {' to proceed this transaction.'}
          </>
        ) : (
          held.message
        )
      }
      codeError={otp.codeError ?? (held?.is === 'off' ? undefined : releasing.refusal?.message)}
      foot={quote && <Total total={pesos(addMoney(quote.amount, quote.charge))} />}
      submitLabel="Submit"
      isSubmitting={releasing.isBusy}
      onClose={closeFlow}
    />
  );
}

const closeFlow = () => startAgain('SendMoney');
