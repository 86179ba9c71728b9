import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Colors } from '../../../../components/Colors';
import { FocusAwareStatusBar } from '../../../../components/FocusAwareStatusBar';
import { SignUp } from './SignUp';
import { SignupContext, type AccountType } from './SignupContext';

/** Where every visitor starts: the welcome page, and from there the sign-in or the steps of the sign-up. */
export default function SignupProvider() {
  const [indexScreen, setIndexScreen] = useState(0);
  const [acctype, setAcctype] = useState<AccountType>('Retailer');
  const [viewmore, setViewMore] = useState<AccountType | ''>('');
  return (
    <SignupContext value={{ indexScreen, setIndexScreen, acctype, setAcctype, viewmore, setViewMore }}>
      <FocusAwareStatusBar barStyle="dark-content" backgroundColor={Colors.white} />
      <SafeAreaView style={styles.page}>
        <SignUp />
      </SafeAreaView>
    </SignupContext>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
