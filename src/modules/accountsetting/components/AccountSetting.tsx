import { Image, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { ImgResource } from '../../../components/ImgResource';
import { SheetScreen } from '../../../components/SheetScreen';
import { to } from '../routes';
import { ServiceItem } from './ServiceItem';

/** Offers what a member can change of the account. */
export default function AccountSetting() {
  return (
    <SheetScreen
      top={
        <View style={styles.top}>
          <Text style={styles.text}>Configure or update your account.</Text>
          <Image source={ImgResource.get('accset1')} style={styles.picture} resizeMode="contain" />
        </View>
      }
      contentStyle={styles.rows}
    >
      <ServiceItem name="Email Address" route={to('ChangeEmail')} />
      <ServiceItem name="Mobile Number" route={to('ChangeMobile')} />
      <ServiceItem name="Transaction Password" route={to('ChangeTranspass')} />
      <ServiceItem name="Login Password" route={to('ChangeLoginpass')} />
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center', paddingHorizontal: 20 },
  text: { fontFamily: 'Poppins', fontSize: 14, textAlign: 'center', color: Colors.white },
  picture: { width: 240, height: 150, marginVertical: 12 },
  rows: { gap: 12 },
});
