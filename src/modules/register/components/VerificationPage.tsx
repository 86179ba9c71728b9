import { StyleSheet, View } from 'react-native';

import type { Id } from '../../../api/answers';
import { BackButton } from '../../../components/BackButton';
import { Button } from '../../../components/Button';
import { FOOT_ROOM } from '../../../components/CancelButton';
import { Colors } from '../../../components/Colors';
import { Heading } from '../../../components/Heading';
import type { PictureKey } from '../../../components/ImgResource';
import { Picture } from '../../../components/Picture';
import { useOtp } from '../../../components/useOtp';
import { WizardScreen } from '../../../flows/registration/WizardScreen';
import { useKept } from '../../../forms/useKept';
import { useNews } from '../../../navigation/headings';
import { useScreenBack } from '../../../navigation/useScreenBack';
import type { Answer } from '../../../store/request';
import { useRequest } from '../../../store/useRequest';
import { CodeForm, type CodeFormProps } from './CodeForm';

interface VerificationPageProps extends Pick<CodeFormProps, 'identity' | 'hint'> {
  /** what is verified */
  subject: string;
  picture: PictureKey;
  label: string;
  send: () => Answer<{ id?: Id }>;
  validate: (code: { id?: Id; inputCode: string }) => Answer<unknown>;
  onPassed: () => void;
  onLeave: () => void;
}

/** Lets a member prove an address or a number: first an invitation, then the form for the code. */
export function VerificationPage({
  subject,
  picture,
  label,
  identity,
  hint,
  send,
  validate,
  onPassed,
  onLeave,
}: VerificationPageProps) {
  // A phone may close the app while the code is looked up.
  const [isFormShown, setIsFormShown] = useKept('form', false);
  /** the newest code that was sent */
  const [sent, setSent] = useKept<{ id?: Id } | undefined>('sent', undefined);

  const sending = useRequest(send, {
    onReply(code) {
      setSent(code);
      otp.onSent();
    },
  });
  const checking = useRequest(validate, { onReply: onPassed, showsRefusal: isFormShown });
  // It belongs to the page: the seconds run on while the form is hidden.
  const otp = useOtp({
    startsOnReply: true,
    forget: checking.clear,
    resend: sending.ask,
    validate: (inputCode) => checking.ask({ id: sent?.id, inputCode }),
  });

  function onBack() {
    if (!isFormShown) return onLeave();
    setIsFormShown(false);
    checking.clear();
  }
  useScreenBack(onBack);
  useNews(isFormShown ? 'form' : 'invitation');

  return (
    <WizardScreen>
      <BackButton onPress={onBack} />
      {isFormShown ? (
        <CodeForm
          identity={identity}
          hint={hint}
          otp={otp}
          sendLabel={sent ? 'Resend OTP' : 'Send OTP'}
          isSending={sending.isBusy}
          isChecking={checking.isBusy}
          refusal={checking.refusal?.message}
        />
      ) : (
        <View style={styles.invitation}>
          <Heading style={styles.title}>{`Great! Kindly verify your\n${subject}.`}</Heading>
          <Picture name={picture} style={styles.picture} />
          <Button label={label} style={styles.button} onPress={() => setIsFormShown(true)} />
        </View>
      )}
    </WizardScreen>
  );
}

const styles = StyleSheet.create({
  invitation: { flex: 1, alignItems: 'center', padding: 20, paddingTop: 16, paddingBottom: FOOT_ROOM },
  title: {
    fontFamily: 'Poppins-Bold',
    fontSize: 25,
    lineHeight: 36,
    textAlign: 'center',
    color: Colors.black,
  },
  picture: { flex: 1, width: 300, maxHeight: 400, marginVertical: 'auto' },
  button: { width: '100%' },
});
