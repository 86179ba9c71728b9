import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { OpacityAnimated } from '../../../../components/animation/OpacityAnimated';
import { centred } from '../../../../components/boxes';
import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { Picture } from '../../../../components/Picture';

interface MainPageProps {
  heading?: Ref<Text>;
  onStart: () => void;
  onSignIn: () => void;
}

/** The first page that a visitor sees. */
export const MainPage = OpacityAnimated(function MainPage({ heading, onStart, onSignIn }: MainPageProps) {
  return (
    <View style={styles.page}>
      <View style={[styles.disc, styles.upper]} />
      <View style={[styles.disc, styles.lower]} />
      <View style={styles.welcome}>
        <Text ref={heading} role="heading" style={styles.title}>
          Welcome to
        </Text>
        <Picture name="slvno" style={styles.logo} />
      </View>
      <Button
        label="Let’s get started"
        style={styles.start}
        labelStyle={styles.startLabel}
        onPress={onStart}
      />
      <Button label="Sign in" style={styles.signIn} labelStyle={styles.signInLabel} onPress={onSignIn} />
    </View>
  );
}, 500);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingHorizontal: 20,
    paddingBottom: 8,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  disc: { position: 'absolute', aspectRatio: 1, borderRadius: 999, backgroundColor: Colors.colorPrimary2 },
  upper: { top: -110, right: -120, width: 340 },
  lower: { top: '52%', left: -110, width: 190, opacity: 0.6 },
  welcome: { flex: 1, ...centred },
  title: {
    fontFamily: 'Poppins-Bold',
    fontSize: 30,
    lineHeight: 42,
    textAlign: 'center',
    color: Colors.text11,
  },
  logo: { width: 180, height: 180, marginTop: 16 },
  start: { backgroundColor: Colors.black },
  startLabel: { fontSize: 20 },
  signIn: { height: 48, backgroundColor: Colors.transparent },
  signInLabel: { fontFamily: 'Poppins', fontSize: 17, color: Colors.text11 },
});
