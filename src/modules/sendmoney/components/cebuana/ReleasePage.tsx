import type { ComponentProps, ReactNode } from 'react';

import { shown, type Id } from '../../../../api/answers';
import { ImgResource } from '../../../../components/ImgResource';
import { CodeRow } from '../../../../components/inputs/CodeRow';
import { ServiceNotice } from '../../../../components/ServiceNotice';
import { Strong } from '../../../../components/Strong';
import type { useOtp } from '../../../../components/useOtp';
import { TransactionSummary } from '../../../../flows/payment/TransactionSummary';
import { useStore } from '../../../../store/useStore';
import { cebuanaRelease } from '../../requests/cebuana';
import { useHeldSend } from '../useHeldSend';

type Summary = ComponentProps<typeof TransactionSummary>;

interface ReleasePageProps extends Pick<Summary, 'form' | 'rules' | 'total' | 'request' | 'onCancel'> {
  otp: ReturnType<typeof useOtp>;
  /** what the server said of the code, where it isn't told by an alert */
  refusal?: string;
  /** Whoever comes with a number of their own has yet to ask for its code. */
  hasSent?: boolean;
  resendLabel?: string;
  isResending: boolean;
  /** of what is released */
  trackno?: Id;
  /** named in the notice, where the member doesn't type it */
  trackingNumber?: string;
  /** shows the tracking number, or asks for it */
  children: ReactNode;
}

/** Takes the code that releases a held send. */
export function ReleasePage({
  otp,
  refusal,
  hasSent = true,
  resendLabel,
  isResending,
  trackno,
  trackingNumber,
  request,
  children,
  ...summary
}: ReleasePageProps) {
  const email = useStore(({ login }) => shown(login.session.EMAIL));
  const held = useHeldSend(cebuanaRelease(trackno), request);
  // Whoever comes back after the release finds no old code to send again.
  function cancel() {
    request.cancel();
    otp.clear();
  }
  return (
    <TransactionSummary
      {...summary}
      heading="Check Reference"
      request={{ ...request, cancel }}
      buttonLabel="Verify"
      onConfirm={otp.onSubmit}
    >
      <ServiceNotice title="Information" picture={ImgResource.get('cebuana_pending')}>
        {(held?.isReleasedElsewhere || held?.is === 'unknown') && held.message}
        {!held?.isReleasedElsewhere && (
          <>
            {hasSent ? 'We have sent' : '"Send OTP" sends'} a verification code to your email{' '}
            <Strong>{email}</Strong>
          </>
        )}
        {trackingNumber !== undefined && (
          <>
            Tracking Number: <Strong>{trackingNumber}</Strong>
          </>
        )}
      </ServiceNotice>
      {children}
      <CodeRow
        {...otp}
        codeError={otp.codeError ?? refusal}
        resendLabel={resendLabel}
        isResending={isResending}
      />
    </TransactionSummary>
  );
}
