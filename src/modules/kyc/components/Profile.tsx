import { ScrollView, StyleSheet, View } from 'react-native';

import { shown } from '../../../api/answers';
import { fullName } from '../../../api/fullName';
import { Colors } from '../../../components/Colors';
import { FocusAwareStatusBar } from '../../../components/FocusAwareStatusBar';
import { Loading } from '../../../components/Loading';
import { ReadOnlyField } from '../../../components/ReadOnlyField';
import { useTabBarRoom } from '../../../components/tabbar/useTabBarRoom';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useStore } from '../../../store/useStore';
import { useRequest } from '../../../store/useRequest';
import { useActions } from '../requests';
import { ProfileHeader } from './ProfileHeader';

export default function Profile() {
  const { kycdetails } = useActions();
  const member = useStore(({ login }) => login.session);
  // Without an answer, the badge goes on showing what was known last.
  const status = useRequest(kycdetails, { onFailure: () => {} });
  useOnOpen(() => status.ask());

  return (
    <View style={styles.page}>
      <FocusAwareStatusBar barStyle="dark-content" backgroundColor={Colors.colorPrimary2} />
      <ProfileHeader />
      <ScrollView contentContainerStyle={[styles.fields, { paddingBottom: useTabBarRoom() }]}>
        <ReadOnlyField
          label="Full Name"
          value={fullName(member.FIRSTNAME, member.MIDDLENAME, member.LASTNAME)}
        />
        <ReadOnlyField label="Mobile Number" value={shown(member.MOBILE)} />
        <ReadOnlyField label="Email" value={shown(member.EMAIL)} />
      </ScrollView>
      <Loading isLoading={status.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  fields: { paddingHorizontal: 20 },
});
