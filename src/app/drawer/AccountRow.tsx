import { Image, StyleSheet, Text, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { Colors } from '../../components/Colors';
import { ImgResource } from '../../components/ImgResource';
import { fullName } from '../../fullName';
import { useStore } from '../../store/store';

const accountTypes: Record<string, string> = {
  1: 'TAVIN DEALER',
  2: 'SUB DEALER',
  3: 'FREE ACCOUNT',
  4: 'VISA RETAILER',
  5: 'RETAILER',
  6: 'MERIDO DEALER',
  7: 'HUB/ZARO/CORPO',
  13: 'WITH LOANS',
  14: 'TANGIBLE DEALER(TAVIN)',
  15: 'TANGIBLE MERIDO',
  16: 'VELMORA PAYMENT CENTER',
};

/** Who is signed in. */
export function AccountRow({ progress }: { progress: Readonly<SharedValue<number>> }) {
  const { FIRSTNAME, LASTNAME, REGCODE = '', USERLEVEL = '' } = useStore(({ login }) => login.session);
  const picture = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.value, [0, 1], [0, 1], 'clamp') }],
  }));
  const text = useAnimatedStyle(() => ({
    transform: [{ scaleY: interpolate(progress.value, [0, 1], [0, 1], 'clamp') }],
  }));

  return (
    <View style={styles.row}>
      <Animated.View style={[styles.ring, picture]}>
        <View style={styles.disc}>
          <Image source={ImgResource.get('icuser')} style={styles.user} resizeMode="contain" />
        </View>
      </Animated.View>
      <Animated.View style={[styles.text, text]}>
        <Text style={styles.name} numberOfLines={2}>
          {fullName(FIRSTNAME, LASTNAME)}
        </Text>
        <Text style={styles.detail}>{`REGCODE: ${REGCODE}`}</Text>
        <Text style={styles.detail}>{`TYPE: ${accountTypes[USERLEVEL] ?? ''}`}</Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 20, paddingHorizontal: 24 },
  ring: {
    width: 90,
    height: 90,
    borderRadius: 45,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: 70,
    height: 70,
    borderRadius: 35,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.translucent,
  },
  user: { width: 60, height: 60 },
  text: { flex: 1, marginLeft: 16 },
  name: { fontFamily: 'Poppins-Bold', fontSize: 18, color: Colors.text12 },
  detail: { marginTop: 2, fontFamily: 'Poppins', fontSize: 12, color: Colors.text9 },
});
