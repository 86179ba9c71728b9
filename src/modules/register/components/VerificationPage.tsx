import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BackButton } from '../../../components/BackButton';
import { Button } from '../../../components/Button';
import { Colors } from '../../../components/Colors';
import { FocusAwareStatusBar } from '../../../components/FocusAwareStatusBar';
import { ImgResource, type PictureKey } from '../../../components/ImgResource';
import { useHardwareBack } from '../../../platform/useHardwareBack';
import { useActions } from '../requests';
import { CodeForm, type CodeFormProps } from './CodeForm';

interface VerificationPageProps extends CodeFormProps {
  /** what is verified */
  subject: string;
  picture: PictureKey;
  label: string;
  onLeave: () => void;
}

/** Lets a member prove an address or a number: first an invitation, then the form for the code. */
export function VerificationPage({ subject, picture, label, onLeave, ...form }: VerificationPageProps) {
  const { resetErrorMsgs } = useActions();
  const [isFormShown, setIsFormShown] = useState(false);

  function onBack() {
    if (!isFormShown) return onLeave();
    setIsFormShown(false);
    resetErrorMsgs();
  }
  useHardwareBack(() => {
    onBack();
    return true;
  }, useIsFocused());

  return (
    <SafeAreaView style={styles.page}>
      <FocusAwareStatusBar barStyle="dark-content" backgroundColor={Colors.white} />
      <BackButton onPress={onBack} />
      {isFormShown ? (
        <CodeForm {...form} />
      ) : (
        <View style={styles.invitation}>
          <Text role="heading" style={styles.title}>{`Great! Kindly verify your\n${subject}.`}</Text>
          <Image source={ImgResource.get(picture)} style={styles.picture} resizeMode="contain" />
          <Button label={label} style={styles.button} onPress={() => setIsFormShown(true)} />
        </View>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  invitation: { flex: 1, alignItems: 'center', padding: 20 },
  title: {
    fontFamily: 'Poppins-Bold',
    fontSize: 25,
    lineHeight: 36,
    textAlign: 'center',
    color: Colors.black,
  },
  picture: { flex: 1, width: 300, maxHeight: 400, marginVertical: 'auto' },
  button: { width: '80%' },
});
