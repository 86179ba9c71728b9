import { useState } from 'react';

import type { CodeRecipient, OtpSendReply, TypedCode } from '../../api/oneTimeCodes';
import { unreadableAnswer } from '../../api/RequestError';
import type { RestReply } from '../../api/RestRequest';
import { idle, type RequestState } from '../../store/reducers';
import { unlessRefused, useErrorHandler } from '../../store/reportError';
import { useFailure } from '../../store/useFailure';
import { useReply } from '../../store/useReply';
import { useSession } from '../../store/useSession';
import { useOtp } from '../../components/useOtp';

interface OtpGate {
  /** the feature's creators of these names; they differ in their addresses */
  actions: {
    SendOTP: (to: CodeRecipient) => void;
    ResendOTP: (code: CodeRecipient & { id: string }) => void;
    ValidateOTP: (code: CodeRecipient & TypedCode) => void;
    resetSend: () => void;
    resetResend: () => void;
    resetValidate: () => void;
  };
  /** their slots */
  slots: {
    SendOTPResponse: RequestState<OtpSendReply>;
    ResendOTPResponse: RequestState;
    validateOTPResponse: RequestState<RestReply>;
  };
  /** the slot of the question whether this device may go on without a code, where a flow asks it */
  deviceCheck?: RequestState<RestReply>;
  resetCheck?: () => void;
  /** The device or the code was accepted. */
  onPass: () => void;
}

/**
 * Lets a sign-in or a money move go on only from a trusted device, or with the code sent to the member's phone.
 * The screen asks about the device, and the gate does the rest:
 *
 *     const gate = useOtpGate({ actions, slots, deviceCheck: TransactionValidationResponse, resetCheck, onPass });
 *     <Button isLoad={gate.isBusy} onPress={() => TransactionValidation({ regcode })} />
 *     <TransactionOTP {...gate.dialog} />
 *
 * A flow that always wants a code calls `gate.sendCode()` in place of the question.
 */
export function useOtpGate({ actions, slots, deviceCheck = idle, resetCheck = () => {}, onPass }: OtpGate) {
  const { regcode, session, mobile: mobileNumber } = useSession();
  const { SendOTPResponse: sending, validateOTPResponse: validation } = slots;
  const [sent, setSent] = useState<{ id: string; session: string }>();
  // A session that is lost while its code is awaited takes the dialog along.
  const id = sent?.session === session ? sent.id : undefined;
  const handleError = useErrorHandler();

  const otp = useOtp({
    resend: () => {
      actions.resetValidate();
      actions.ResendOTP({ mobileNumber, regcode, id: id ?? '' });
    },
    validate: (inputCode) => actions.ValidateOTP({ id: id ?? '', inputCode, mobileNumber, regcode }),
  });
  const sendCode = () => {
    actions.resetValidate(); // An earlier code's refusal may have outlived a restart.
    actions.SendOTP({ mobileNumber, regcode });
  };

  function close() {
    setSent(undefined);
    otp.clear();
    actions.resetSend();
    actions.resetResend();
    actions.resetValidate();
  }

  function pass() {
    onPass();
    close();
  }

  /** Only 200 says yes. After any other reply, nothing more would come. */
  function ifAccepted<Reply extends RestReply>(goOn: (reply: Reply) => void) {
    return (reply: Reply) => (reply.code === 200 ? goOn(reply) : handleError(unreadableAnswer));
  }

  useReply(deviceCheck, ifAccepted(pass));
  useFailure(deviceCheck.error, resetCheck, (error) =>
    error.code === 401 ? sendCode() : handleError(error),
  );
  useReply(
    sending,
    ifAccepted(({ data }) => setSent({ id: data?.id ?? '', session })),
  );
  useFailure(sending.error, actions.resetSend);
  useFailure(slots.ResendOTPResponse.error, actions.resetResend);
  useReply(validation, ifAccepted(pass));
  // A refused code is told in the dialog, for as long as it is open.
  useFailure(unlessRefused(validation.error), actions.resetValidate);

  return {
    sendCode,
    isBusy: deviceCheck.isLoad || sending.isLoad,
    dialog: { ...otp, visible: id !== undefined, validateOTPResponse: validation, onClose: close },
  };
}
