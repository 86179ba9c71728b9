import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { DialogButton } from '../../../../components/dialogs/DialogButton';
import { DialogButtons } from '../../../../components/dialogs/DialogButtons';
import { DialogCard } from '../../../../components/dialogs/DialogCard';
import { DialogText } from '../../../../components/dialogs/DialogText';
import { Medium } from '../../../../components/letters';
import { showAlert } from '../../../../platform/alert';
import { Pressable } from '../../../../platform/Pressable';
import { isFilled } from '../../../../store/reducers';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';

interface ActivationScreenProps {
  username: string;
  password: string;
}

/** Tells a member who signs in from a new device to activate it first, by the link in the server's message. */
export function ActivationScreen({ username, password }: ActivationScreenProps) {
  const notice = useStore(({ login }) => login.verification);
  const { resend, dismissDeviceActivation } = useActions();
  const resending = useRequest(resend, {
    onReply: ({ M }) => showAlert('Notice', M || 'The link was sent again.'),
  });

  return (
    <DialogCard
      visible={isFilled(notice)}
      title="Device Activation"
      onBack={dismissDeviceActivation}
      foot={
        <DialogButtons>
          <DialogButton label="DISMISS" onPress={dismissDeviceActivation} />
        </DialogButtons>
      }
    >
      <DialogText style={styles.notice}>{`*NOTE: ${notice}`}</DialogText>
      <View style={styles.resend}>
        {resending.isBusy ? (
          <ActivityIndicator size="small" color={Colors.colorPrimary} aria-label="Loading" />
        ) : (
          <Pressable role="button" style={styles.link} onPress={() => resending.ask({ username, password })}>
            <Text style={styles.linkLabel}>[RESEND ACTIVATION CODE]</Text>
          </Pressable>
        )}
      </View>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  notice: { marginBottom: 0, fontFamily: 'Poppins-Italic', color: Colors.error },
  resend: { minHeight: 44, marginVertical: 12, justifyContent: 'center' },
  link: { minHeight: 44, justifyContent: 'center' },
  linkLabel: { ...Medium.text, textAlign: 'center', color: Colors.colorPrimary },
});
