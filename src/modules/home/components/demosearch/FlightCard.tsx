import { StyleSheet } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { carrierLogo } from '../../../../components/flight/carrierLogo';
import { FlightFacts } from '../../../../components/flight/FlightFacts';
import { FlightWay } from '../../../../components/flight/FlightWay';
import { shadow } from '../../../../components/shadow';
import { moneyText } from '../../../../money';
import { Pressable } from '../../../../platform/Pressable';
import { navigate } from '../../routes';
import type { DemoFlightRow } from './demoData';

export function FlightCard({ item }: { item: DemoFlightRow }) {
  const [leg] = item.Flights;
  return (
    <Pressable
      role="button"
      dim={0.8}
      style={styles.card}
      onPress={() => navigate('SelectedSearch', { selected: item })}
    >
      <FlightWay legs={item.Flights} logo={carrierLogo(leg.Carrier)} />
      <FlightFacts leg={leg} price={moneyText(item.Pricing.TotalFee)} />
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
    ...shadow('0 4px 16px rgba(0, 40, 90, 0.10)'),
  },
});
