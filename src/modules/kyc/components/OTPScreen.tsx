import { ImageBackground, StyleSheet, Text } from 'react-native';

import { shown } from '../../../api/answers';
import { Colors } from '../../../components/Colors';
import { ImgResource } from '../../../components/ImgResource';
import { Regular } from '../../../components/letters';
import { Loading } from '../../../components/Loading';
import { useCountdown } from '../../../components/useCountdown';
import { useForm } from '../../../forms/useForm';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useParams } from '../../../navigation/useParams';
import { Pressable } from '../../../platform/Pressable';
import type { Answer } from '../../../store/request';
import { useStore } from '../../../store/useStore';
import { useRequest } from '../../../store/useRequest';
import { useActions } from '../requests';
import type { AccountUpdate } from '../requests/account';
import type { KYCRoutes } from '../routes';
import { CodeCells } from './CodeCells';

const length = 6;

/** Changes the account once the whole code is typed that was sent to the member. */
export default function OTPScreen() {
  const { requestType = 'ACCOUNT_UPDATE', account_update } = useParams<KYCRoutes['OTPVerification']>();
  const { updateProfile, changePassword, requestOtp } = useActions();
  const mobile = useStore(({ login }) => shown(login.session.MOBILE));
  const { values, set } = useForm({ code: '' });
  const { seconds, start } = useCountdown();
  const change: (update: AccountUpdate) => Answer<unknown> =
    requestType === 'CHANGE_PASSWORD' ? changePassword : updateProfile;
  const changing = useRequest(change);
  const resending = useRequest(requestOtp, { onReply: start });
  useOnOpen(start);

  function type(typed: string) {
    set({ code: typed });
    if (typed.length === length) changing.ask({ otpNumber: typed, ...account_update });
  }

  return (
    <ImageBackground source={ImgResource.get('background')} resizeMode="stretch" style={styles.page}>
      <Text style={styles.title}>{`Enter code from SMS sent to:\n${mobile}`}</Text>
      <CodeCells code={values.code} length={length} onChangeText={type} />
      {seconds > 0 ? (
        <Text style={styles.text}>{`Resend code in ${seconds} seconds`}</Text>
      ) : (
        <Pressable role="button" style={styles.resend} onPress={() => resending.ask(requestType)}>
          <Text style={styles.text}>{"Didn't receive sms code?"}</Text>
          <Text style={[styles.text, styles.link]}>Resend code</Text>
        </Pressable>
      )}
      <Loading isLoading={changing.isBusy || resending.isBusy} />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 30, padding: 24 },
  title: { fontFamily: 'Poppins-Medium', fontSize: 18, lineHeight: 27, color: Colors.white },
  text: { ...Regular.title, textAlign: 'center', color: Colors.white },
  resend: { minHeight: 48, justifyContent: 'center' },
  link: { fontFamily: 'Poppins-Medium', textDecorationLine: 'underline' },
});
