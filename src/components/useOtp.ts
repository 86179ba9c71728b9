import { useState } from 'react';

import { useCountdown } from './useCountdown';

interface OtpRequests {
  /** asks for another code */
  resend: () => void;
  validate: (code: string) => void;
  /** forgets what was said of the last code, as soon as another one is typed or asked for */
  forget: () => void;
  /** The countdown to the next code begins with the reply to `resend`, not with the press. */
  startsOnReply?: boolean;
}

/**
 * The member's side of a one-time code: what is typed, and when another code may be asked for. It gives what
 * the code dialogs take:
 *
 *     const check = useRequest(ValidateOTP);
 *     const otp = useOtp({
 *       resend: () => ResendOTP({ id }),
 *       validate: (code) => check.ask({ id, code }),
 *       forget: check.clear,
 *     });
 *     <CodeDialog {...otp} visible title="…" message="…" onClose={close} />
 *
 * `onSent` is for the reply to `resend`: it makes the dialog say "Code sent!" until the countdown ends.
 */
export function useOtp({ resend, validate, forget, startsOnReply }: OtpRequests) {
  const [value, setValue] = useState('');
  const [isMissing, setIsMissing] = useState(false);
  const [isSent, setIsSent] = useState(false);
  const { seconds: counter, start } = useCountdown();

  return {
    value,
    onChangetext: (code: string) => {
      setValue(code);
      forget();
    },
    codeError: isMissing && !value ? 'This field is required.' : undefined,
    counter,
    isSent: isSent && counter > 0,
    resend: () => {
      setIsSent(false);
      forget();
      resend();
      if (!startsOnReply) start();
    },
    onSent: () => {
      setIsMissing(false);
      setIsSent(true);
      if (startsOnReply) start();
    },
    onSubmit: () => {
      setIsSent(false);
      setIsMissing(!value);
      if (value) validate(value);
    },
    /** The next code is another one. */
    clear: () => {
      setValue('');
      setIsMissing(false);
      setIsSent(false);
    },
  };
}
