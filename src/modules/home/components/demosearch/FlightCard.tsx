import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { ImgResource } from '../../../../components/ImgResource';
import { moneyText } from '../../../../money';
import { NavigationService } from '../../../../navigation/NavigationService';
import { CarrierLogo } from './CarrierLogo';
import type { DemoFlightRow } from './demoData';
import { getTime } from './flightTime';

export function FlightCard({ item }: { item: DemoFlightRow }) {
  const leg = item.Flights[0];
  if (!leg) return null;
  const { departure, arrival, duration } = getTime(leg);
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      onPress={() => NavigationService.navigate('SelectedSearch', { selected: item })}
    >
      <View style={styles.line}>
        <Text style={styles.carrier} numberOfLines={1}>
          {leg.Carrier}
        </Text>
        <CarrierLogo carrier={leg.Carrier} style={styles.logo} />
      </View>
      <View style={styles.line}>
        <View>
          <Text style={styles.airport}>{leg.Source}</Text>
          <Text style={styles.text}>{departure}</Text>
        </View>
        <View style={styles.way}>
          <View style={styles.duration}>
            <Text style={styles.text}>
              {duration} -<Text style={styles.outbound}> OUTBOUND</Text>
            </Text>
            <Image source={ImgResource.get('outbound')} style={styles.icon} resizeMode="contain" />
          </View>
          <View style={styles.route}>
            <View style={styles.dot} />
            <View style={styles.rule} />
            <View style={styles.square} />
          </View>
        </View>
        <View style={styles.end}>
          <Text style={styles.airport}>{leg.Destination}</Text>
          <Text style={styles.text}>{arrival}</Text>
        </View>
      </View>
      <View style={styles.line}>
        <Text style={styles.text}>{`F.N: # ${leg.CarrierID}-${leg.FlightNumber}`}</Text>
        <Text style={styles.text}>{`Class ${leg.Class}`}</Text>
        <Text style={styles.price}>{`P ${moneyText(item.Pricing.TotalFee)}`}</Text>
      </View>
      {leg.WarningText !== '' && (
        <View style={styles.warning}>
          <Image source={ImgResource.get('note_international')} style={styles.icon} resizeMode="contain" />
          <Text style={styles.text}>{leg.WarningText}</Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginBottom: 14,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Colors.white,
    boxShadow: '0 4px 16px rgba(0, 40, 90, 0.10)',
  },
  pressed: { opacity: 0.8 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  carrier: { flexShrink: 1, fontFamily: 'Poppins-Medium', fontSize: 14, color: Colors.text12 },
  logo: { width: 50, height: 20 },
  airport: { fontFamily: 'Poppins-Bold', fontSize: 18, color: Colors.text12 },
  text: { fontFamily: 'Poppins', fontSize: 12, color: Colors.text9 },
  end: { alignItems: 'flex-end' },
  way: { flex: 1, marginHorizontal: 12 },
  duration: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  outbound: { fontFamily: 'Poppins-Medium', color: '#27AE60' },
  icon: { width: 14, height: 14 },
  route: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: Colors.colorPrimary },
  rule: { flex: 1, height: 1, backgroundColor: Colors.border3 },
  square: { width: 6, height: 6, backgroundColor: Colors.colorPrimary, transform: [{ rotate: '45deg' }] },
  price: { fontFamily: 'Poppins-Bold', fontSize: 14, color: Colors.colorPrimary },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
