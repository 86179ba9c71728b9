import { useState } from 'react';

import type { CodeRecipient, OtpSendReply, TypedCode } from '../../api/oneTimeCodes';
import { useOtp } from '../../components/useOtp';
import { useErrorHandler } from '../../store/reportError';
import type { Answer } from '../../store/request';
import { useRequest } from '../../store/useRequest';
import { useSession } from '../../store/useSession';

/** The creators of a feature's code requests; they differ in their addresses. */
export interface CodeRequests {
  /** Asks whether this device may go on without a code. A flow that always wants one has no such question. */
  check?: (member: { regcode: string }) => Answer<unknown>;
  send: (to: CodeRecipient) => Answer<OtpSendReply>;
  resend: (code: CodeRecipient & { id: string }) => Answer<unknown>;
  validate: (code: CodeRecipient & TypedCode) => Answer<unknown>;
}

interface OtpGate extends CodeRequests {
  /** The device or the code was accepted. */
  onPass: () => void;
}

/**
 * Lets a sign-in or a money move go on only from a trusted device, or with the code sent to the member's phone:
 *
 *     const gate = useOtpGate({ check, send, resend, validate, onPass });
 *     <Button isLoad={gate.isBusy} onPress={gate.enter} />
 *     <TransactionOTP {...gate.dialog} />
 */
export function useOtpGate({ check, send, resend, validate, onPass }: OtpGate) {
  const { regcode, session, mobile: mobileNumber } = useSession();
  const recipient = { mobileNumber, regcode };
  const handleError = useErrorHandler();
  const [sent, setSent] = useState<{ id: string; session: string }>();
  // A session that is lost while its code is awaited takes the dialog along.
  const id = sent?.session === session ? sent.id : undefined;

  const sending = useRequest(send, { onReply: ({ data }) => setSent({ id: data?.id ?? '', session }) });
  const device = useRequest(check ?? nobody, {
    onReply: pass,
    onFailure: (error) => (error.code === 401 ? sending.ask(recipient) : handleError(error)),
  });
  const resending = useRequest(resend);
  const validation = useRequest(validate, { onReply: pass, showsRefusal: true });

  const otp = useOtp({
    resend: () => {
      validation.clear();
      resending.ask({ ...recipient, id: id ?? '' });
    },
    validate: (inputCode) => validation.ask({ id: id ?? '', inputCode, ...recipient }),
  });

  function close() {
    setSent(undefined);
    otp.clear();
    validation.cancel();
  }

  function pass() {
    onPass();
    close();
  }

  return {
    enter: () => (check ? device.ask({ regcode }) : sending.ask(recipient)),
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
