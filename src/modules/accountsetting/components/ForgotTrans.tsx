import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { DialogText } from '../../../components/dialogs/DialogText';
import { useRequest } from '../../../store/useRequest';
import { useActions } from '../requests';
import { ChangeForm } from './ChangeForm';

export function ForgotTrans() {
  const { forgotTranspass } = useActions();
  const [success, setSuccess] = useState<string>();
  const forgetting = useRequest(forgotTranspass, {
    onReply: ({ data }) => setSuccess(data.M ?? ''),
  });
  return (
    <ChangeForm
      icon="redlock"
      title="Forgot Transaction Password"
      label="Continue"
      onSubmit={() => forgetting.ask()}
      isBusy={forgetting.isBusy}
      isDone={success !== undefined}
      success={success}
    >
      <DialogText style={styles.question}>
        Are you sure you want to reset your transaction password?
      </DialogText>
    </ChangeForm>
  );
}

const styles = StyleSheet.create({
  question: { marginTop: 24, marginBottom: 24 },
});
