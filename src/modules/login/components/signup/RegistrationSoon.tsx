import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '../../../../components/Button';
import { PictureNotice } from '../../../../components/PictureNotice';
import { HEADER_HEIGHT } from './HeaderBar';
import { SignupContext } from './SignupContext';

/** Stands in for the steps of the sign-up. */
export function RegistrationSoon() {
  const { setIndexScreen } = use(SignupContext);
  return (
    <View style={styles.page}>
      <PictureNotice picture="verify_mobile" text="Registration will be available soon." />
      <Button label="I have an account, sign in" onPress={() => setIndexScreen(1)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 20, paddingTop: HEADER_HEIGHT },
});
