import { Image, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { carrierLogo } from '../../../../components/flight/carrierLogo';
import { Regular } from '../../../../components/letters';
import { moneyText } from '../../../../money';
import type { DemoFlightRow } from './demoData';

export function SelectedTravel({ selected: { Flights, Pricing } }: { selected: DemoFlightRow }) {
  const [leg] = Flights;
  const lines = [
    ['Carrier: ', leg.Carrier],
    ['Flight Number: ', `${leg.CarrierID}-${leg.FlightNumber}`],
    ['Source: ', leg.Source],
    ['Destination: ', leg.Destination],
    ['Departure Time Stamp: ', leg.DepartureTimeStamp],
    ['Arrival Time Stamp: ', leg.ArrivalTimeStamp],
    ['Warning Text: ', leg.WarningText],
    ['Provider : ', Pricing.provider],
    ['BaseFare Fee: P', moneyText(Pricing.BaseFareFee)],
    ['System Fee: P', moneyText(Pricing.SystemFee)],
    ['Markup Fee: P', moneyText(Pricing.MarkupFee)],
    ['TaxFee: P', moneyText(Pricing.TaxFee)],
    ['Total Fee: P', moneyText(Pricing.TotalFee)],
  ];
  return (
    <View style={styles.page}>
      <Image
        source={carrierLogo(leg.Carrier)}
        style={[styles.logo, { width: leg.Carrier === 'Philippine Airlines' ? '70%' : '50%' }]}
        resizeMode="contain"
      />
      {lines.map(([label, value]) => (
        <Text key={label} style={styles.label}>
          {label}
          <Text style={styles.value}>{value}</Text>
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 72, paddingHorizontal: 20 },
  logo: { height: 80, marginBottom: 24, alignSelf: 'center' },
  label: { marginBottom: 12, ...Regular.text, color: Colors.text9 },
  value: { fontFamily: 'Poppins-Medium', color: Colors.text12 },
});
