import { StyleSheet, Text } from 'react-native';

import { CodeDialog, type CodeDialogProps } from '../../../components/dialogs/CodeDialog';

interface AccountOtpProps extends Omit<CodeDialogProps, 'message'> {
  /** where the code goes */
  target: string;
}

/** Asks for the code that confirms a change. */
export function AccountOtp({ target, ...dialog }: AccountOtpProps) {
  const message = (
    <>
      {"We'll send a verification code to your "}
      <Text style={styles.target}>{target}</Text>
      {' to confirm changes.'}
    </>
  );
  return <CodeDialog {...dialog} message={message} submitLabel="Submit" hasCancel />;
}

const styles = StyleSheet.create({ target: { fontFamily: 'Poppins-Bold' } });
