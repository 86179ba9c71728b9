import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Colors, Regular } from '../../../components/Colors';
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
      <Text style={styles.question}>Are you sure you want to reset your transaction password?</Text>
    </ChangeForm>
  );
}

const styles = StyleSheet.create({
  question: {
    marginVertical: 24,
    ...Regular.text,
    lineHeight: 21,
    textAlign: 'center',
    color: Colors.text11,
  },
});
