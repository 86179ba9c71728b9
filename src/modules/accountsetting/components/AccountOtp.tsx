import { CodeDialog, type CodeDialogProps } from '../../../components/dialogs/CodeDialog';
import { Strong } from '../../../components/Strong';

interface AccountOtpProps extends Omit<CodeDialogProps, 'message'> {
  /** where the code goes */
  target: string;
}

/** Asks for the code that confirms a change. */
export function AccountOtp({ target, ...dialog }: AccountOtpProps) {
  const message = (
    <>
      {"We'll send a verification code to your "}
      <Strong>{target}</Strong>
      {' to confirm changes.'}
    </>
  );
  return <CodeDialog {...dialog} message={message} submitLabel="Submit" hasCancel />;
}
