import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { ImageBackground, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { accountTypes } from '../../../accountTypes';
import { shown } from '../../../api/answers';
import { fullName } from '../../../api/fullName';
import { Avatar } from '../../../components/Avatar';
import { BackButton } from '../../../components/BackButton';
import { centred, inRow } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { Heading } from '../../../components/Heading';
import { ImgResource } from '../../../components/ImgResource';
import { Bold, Regular } from '../../../components/letters';
import { NavigationService } from '../../../navigation/NavigationService';
import { Pressable } from '../../../platform/Pressable';
import { useStore } from '../../../store/useStore';

/** Who is signed in, and whether the network knows that it is true. */
export function ProfileHeader() {
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const member = useStore(({ login }) => login.session);
  const { FIRSTNAME, LASTNAME, REGCODE, USERLEVEL } = member;
  const isVerified = shown(member.USER_KYC) === 'APPROVED';
  const status = isVerified ? 'Verified User' : 'Unverified';
  return (
    <ImageBackground
      source={ImgResource.get('kycbg')}
      resizeMode="stretch"
      imageStyle={styles.background}
      style={{ minHeight: height * 0.33, paddingTop: top }}
    >
      <View style={styles.top}>
        <BackButton onPress={NavigationService.goBack} />
        <Pressable
          role="button"
          aria-label={status}
          disabled={isVerified}
          style={styles.badge}
          onPress={() => NavigationService.navigate('Validation')}
        >
          <Text style={styles.status}>{status}</Text>
          <View style={styles.mark}>
            <MaterialIcons name={isVerified ? 'check' : 'priority-high'} size={12} color={Colors.white} />
          </View>
        </Pressable>
      </View>
      <View style={styles.account}>
        <Avatar />
        <View style={styles.texts}>
          <Heading numberOfLines={2} style={styles.name}>
            {fullName(FIRSTNAME, LASTNAME)}
          </Heading>
          <Text style={styles.type}>{`${shown(REGCODE)} • ${accountTypes[shown(USERLEVEL)] ?? ''}`}</Text>
        </View>
      </View>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  background: { width: '100%', height: '100%' },
  top: { height: 56, ...inRow, justifyContent: 'space-between' },
  badge: {
    minHeight: 44,
    ...inRow,
    gap: 6,
    marginRight: 20,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.colorPrimary,
    borderRadius: 5,
  },
  status: { ...Regular.text, color: Colors.text11 },
  mark: { width: 14, height: 14, borderRadius: 7, ...centred, backgroundColor: Colors.colorPrimary },
  account: { flex: 1, ...inRow, paddingHorizontal: 20, paddingBottom: 20 },
  texts: { flex: 1, marginLeft: 20 },
  name: { ...Bold.page, color: Colors.text12 },
  type: { ...Regular.text, color: Colors.text9 },
});
