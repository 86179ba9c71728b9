import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { Badge } from '../../../components/Badge';
import { Card } from '../../../components/Card';
import { Colors } from '../../../components/Colors';
import { DashedLine } from '../../../components/DashedLine';
import { FlightWay } from '../../../components/flight/FlightWay';
import type { Market } from '../Market';
import type { FlightOption } from '../records';

interface ItineraryProps {
  market: Market;
  selected: readonly FlightOption[];
}

/** The chosen flights on one card. */
export function Itinerary({ market: { logoOf, WayDetails }, selected }: ItineraryProps) {
  const ways = selected.flatMap((option) => option.ways.map((way) => ({ way, option })));
  return (
    <Card style={styles.card}>
      <Badge text={ways.length > 1 ? 'ROUND TRIP' : 'ONE-WAY'} />
      {ways.map(({ way, option }, index) => (
        <Fragment key={index}>
          {index > 0 && <DashedLine dashColor={Colors.border3} dashThickness={1} />}
          <FlightWay legs={way} logo={logoOf(way[0])} isReturn={index > 0} />
          <WayDetails way={way} option={option} />
        </Fragment>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
