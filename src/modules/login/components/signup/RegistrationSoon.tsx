import { use } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { ImgResource } from '../../../../components/ImgResource';
import { HEADER_HEIGHT } from './HeaderBar';
import { SignupContext } from './SignupContext';

/** Stands in for the steps of the sign-up. */
export function RegistrationSoon() {
  const { setIndexScreen } = use(SignupContext);
  return (
    <View style={styles.page}>
      <View style={styles.notice}>
        <Image source={ImgResource.get('verify_mobile')} style={styles.picture} resizeMode="contain" />
        <Text role="heading" style={styles.title}>
          Registration will be available soon.
        </Text>
      </View>
      <Button label="I have an account, sign in" onPress={() => setIndexScreen(1)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 20, paddingTop: HEADER_HEIGHT },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 220, height: 260 },
  title: {
    marginTop: 24,
    fontFamily: 'Poppins-Medium',
    fontSize: 18,
    textAlign: 'center',
    color: Colors.text11,
  },
});
