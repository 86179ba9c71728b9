import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '../../../components/Button';
import { Colors } from '../../../components/Colors';
import { ImgResource } from '../../../components/ImgResource';
import { NavigationService } from '../../../navigation/NavigationService';
import { useSession } from '../../../store/useSession';
import { useStore } from '../../../store/store';
import { useRequest } from '../../../store/useRequest';
import { useActions } from '../requests';
import { navigate } from '../routes';

/** The gate of the verification: leads to where the member has to go on. */
export default function Validation() {
  const { kycdetails } = useActions();
  const { regcode } = useSession();
  // Who has proved the address since signing in isn't asked for another code.
  const isEmailProved = useStore(
    ({ login, register }) => login.emailNotVerified || register.verifyEmailSuccess,
  );
  const checking = useRequest(kycdetails, {
    onReply: ({ status, remarks }) => {
      NavigationService.goBack();
      if (status && ['PENDING', 'APPROVED', 'REJECTED'].includes(status)) {
        navigate('Processing', { status, remarks });
      } else {
        navigate(isEmailProved ? 'Activation' : 'EmailValidation');
      }
    },
  });

  return (
    <View style={styles.screen}>
      <View role="dialog" aria-label="Verify your account" style={styles.card}>
        <Text role="heading" style={styles.title}>
          Verify your account
        </Text>
        <Image source={ImgResource.get('verifyaccount')} style={styles.picture} resizeMode="contain" />
        <Text style={styles.message}>Please verify your account first.</Text>
        <View style={styles.buttons}>
          <Button
            label="VERIFY"
            isLoad={checking.isBusy}
            color={Colors.white}
            style={[styles.button, styles.verify]}
            onPress={() => checking.ask(regcode)}
          />
          <Button
            label="CANCEL"
            style={[styles.button, styles.cancel]}
            labelStyle={styles.cancelLabel}
            onPress={NavigationService.goBack}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: '80%',
    maxWidth: 400,
    overflow: 'hidden',
    alignItems: 'center',
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  title: {
    marginVertical: 20,
    fontFamily: 'Poppins-BoldItalic',
    fontSize: 24,
    textAlign: 'center',
    color: Colors.black,
  },
  picture: { width: 234, height: 195 },
  message: { marginVertical: 20, fontFamily: 'Poppins', fontSize: 14, color: Colors.black },
  buttons: { alignSelf: 'stretch', flexDirection: 'row' },
  button: { flex: 1, borderRadius: 0 },
  verify: { backgroundColor: Colors.colorPrimary },
  cancel: { backgroundColor: Colors.colorPrimary2 },
  cancelLabel: { color: Colors.colorPrimary },
});
