import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../../components/Colors';
import { useStore } from '../../../store/store';
import { useSession } from '../../../store/useSession';
import { useActions } from '../requests';
import { ChangeForm } from './ChangeForm';

export function ForgotTrans() {
  const request = useStore(({ accountsetting }) => accountsetting.forgotTranspassResponse);
  const { forgotTranspass } = useActions();
  const signer = useSession();
  return (
    <ChangeForm
      icon="redlock"
      title="Forgot Transaction Password"
      label="Continue"
      onSubmit={() => forgotTranspass(signer)}
      request={request}
      success={request.data.data?.M}
    >
      <Text style={styles.question}>Are you sure you want to reset your transaction password?</Text>
    </ChangeForm>
  );
}

const styles = StyleSheet.create({
  question: {
    marginVertical: 24,
    fontFamily: 'Poppins',
    fontSize: 15,
    lineHeight: 23,
    textAlign: 'center',
    color: Colors.text11,
  },
});
