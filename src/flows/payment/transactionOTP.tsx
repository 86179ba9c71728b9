import { shown } from '../../api/answers';
import type { RequestState } from '../../store/reducers';
import { useStore } from '../../store/useStore';
import { CodeDialog, type CodeDialogProps } from '../../components/dialogs/CodeDialog';

interface TransactionOTPProps extends Omit<CodeDialogProps, 'title' | 'message' | 'isSubmitting'> {
  /** the slot of the request that checks the code */
  validateOTPResponse?: Pick<RequestState, 'isLoad' | 'error'>;
  /** what the code is asked for, as the message ends */
  purpose?: string;
}

/** Asks for the code that was sent to the member's phone, before money moves. */
function TransactionOTP({
  validateOTPResponse,
  codeError,
  purpose = 'to continue the transaction.',
  ...dialog
}: TransactionOTPProps) {
  const mobile = useStore(({ login }) => shown(login.session.MOBILE));
  return (
    <CodeDialog
      {...dialog}
      title="Mobile Validation"
      message={`Please enter the OTP Code that we sent to ${mobile} ${purpose}`}
      codeError={codeError ?? (validateOTPResponse?.error.message && 'Code does not match')}
      isSubmitting={validateOTPResponse?.isLoad}
    />
  );
}

export { TransactionOTP as transactionOTP };
