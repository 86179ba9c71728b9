import { StyleSheet, View } from 'react-native';

import { centred } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { DialogButton } from '../../../components/dialogs/DialogButton';
import { DialogButtons } from '../../../components/dialogs/DialogButtons';
import { DialogText } from '../../../components/dialogs/DialogText';
import { Heading } from '../../../components/Heading';
import { Loading } from '../../../components/Loading';
import { Picture } from '../../../components/Picture';
import { NavigationService } from '../../../navigation/NavigationService';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useParams } from '../../../navigation/useParams';
import { showAlert } from '../../../platform/alert';
import { useStore } from '../../../store/useStore';
import { useRequest } from '../../../store/useRequest';
import { useActions } from '../requests';
import { navigate } from '../routes';

/** The gate of the verification: leads to where the member has to go on. */
export default function Validation() {
  const { kycdetails } = useActions();
  const { isStatusAsked } = useParams<{ isStatusAsked: boolean }>();
  // Who has proved the address since signing in isn't asked for another code.
  const isEmailProved = useStore(
    ({ login, register }) => login.emailNotVerified || register.verifyEmailSuccess,
  );
  const checking = useRequest(kycdetails, {
    onReply: ({ status, remarks }) => {
      NavigationService.goBack();
      if (status && ['PENDING', 'APPROVED', 'REJECTED'].includes(status)) {
        navigate('Processing', { status, remarks });
      } else if (isStatusAsked) {
        // What was entered for it lies beneath.
        showAlert('Information', 'No application has arrived. Please submit it again.');
      } else {
        navigate(isEmailProved ? 'Activation' : 'EmailValidation');
      }
    },
  });
  useOnOpen(() => {
    if (isStatusAsked) checking.ask();
  });

  // "Please verify" would say that no application has arrived.
  if (isStatusAsked && !checking.error) return <Loading isLoading />;
  return (
    <View style={styles.screen}>
      <View role="dialog" aria-label="Verify your account" style={styles.card}>
        <Heading style={styles.title}>Verify your account</Heading>
        <Picture name="verifyaccount" style={styles.picture} />
        <DialogText style={styles.message}>Please verify your account first.</DialogText>
        <DialogButtons>
          <DialogButton label="VERIFY" isLoad={checking.isBusy} onPress={() => checking.ask()} />
          <DialogButton label="CANCEL" onPress={NavigationService.goBack} />
        </DialogButtons>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, ...centred, paddingHorizontal: 28 },
  card: {
    width: '100%',
    maxWidth: 400,
    alignItems: 'center',
    paddingTop: 24,
    paddingHorizontal: 20,
    paddingBottom: 20,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  title: { fontFamily: 'Poppins-Bold', fontSize: 20, lineHeight: 30, color: Colors.black },
  picture: { width: 234, height: 195, marginTop: 12 },
  message: { marginBottom: 24 },
});
