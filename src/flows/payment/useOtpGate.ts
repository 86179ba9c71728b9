import { useRef, useState } from 'react';

import type { Id } from '../../api/answers';
import type { CodeRecipient, OtpSendReply, TypedCode } from '../../api/oneTimeCodes';
import { useOtp } from '../../components/useOtp';
import { useOnCovered } from '../../navigation/useOnCovered';
import { useErrorHandler } from '../../store/reportError';
import type { Answer } from '../../store/request';
import { useRequest } from '../../store/useRequest';
import { useSession } from '../../store/useSession';

/** A feature's actions for its codes, as `codeRequests` and `deviceCheck` make them. */
export interface CodeRequests {
  /** Asks whether this device may go on without a code. A flow that always wants one has no such question. */
  TransactionValidation?: (member: { regcode: string }) => Answer<unknown>;
  SendOTP: (to: CodeRecipient) => Answer<OtpSendReply>;
  ResendOTP: (code: CodeRecipient & { id: Id }) => Answer<unknown>;
  ValidateOTP: (code: CodeRecipient & TypedCode) => Answer<unknown>;
}

/**
 * Lets a sign-in or a money move go on only from a trusted device, or with the code sent to the member's phone:
 *
 *     const gate = useOtpGate(actions);
 *     <Button isLoad={gate.isBusy} onPress={() => gate.enter(() => send(values))} />
 *     <TransactionOTP {...gate.dialog} />
 *
 * A gate belongs to the form as it was at the tap. Whoever leaves the form, or is led away, has to tap again.
 */
export function useOtpGate({ TransactionValidation, SendOTP, ResendOTP, ValidateOTP }: CodeRequests) {
  const { regcode, mobile: mobileNumber } = useSession();
  const recipient = { mobileNumber, regcode };
  const handleError = useErrorHandler();
  const goOn = useRef(() => {});
  /** names the sent code while its dialog is open */
  const [id, setId] = useState<Id>();

  const sending = useRequest(SendOTP, { onReply: ({ data }) => setId(data.id) });
  const device = useRequest(TransactionValidation ?? nobody, {
    onReply: pass,
    onFailure: (error) => (error.kind === 'codeNeeded' ? sending.ask(recipient) : handleError(error)),
  });
  const resending = useRequest(ResendOTP);
  const validation = useRequest(ValidateOTP, { onReply: pass, showsRefusal: true });

  const otp = useOtp({
    forget: validation.clear,
    resend: () => resending.ask({ ...recipient, id: id ?? '' }),
    validate: (inputCode) => validation.ask({ id: id ?? '', inputCode, ...recipient }),
  });

  function close() {
    setId(undefined);
    otp.clear();
    device.cancel();
    sending.cancel();
    validation.cancel();
  }

  function pass() {
    goOn.current();
    close();
  }

  useOnCovered(close);

  return {
    enter(onPass: () => void) {
      goOn.current = onPass;
      if (TransactionValidation) device.ask({ regcode });
      else sending.ask(recipient);
    },
    isBusy: device.isBusy || sending.isBusy,
    dialog: {
      ...otp,
      visible: id !== undefined,
      validateOTPResponse: { isLoad: validation.isBusy, error: validation.refusal ?? {} },
      onClose: close,
    },
  };
}

const nobody = async () => undefined;
