import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { Badge } from '../../../components/Badge';
import { Card } from '../../../components/Card';
import { Colors } from '../../../components/Colors';
import { DashedLine } from '../../../components/DashedLine';
import { FlightWay } from '../../../components/flight/FlightWay';
import { ReadOnlyField } from '../../../components/ReadOnlyField';
import { dayText } from '../../../manila';
import { Subject } from '../../payment/Subject';
import type { ChosenFlights } from '../allInfo';
import type { StepProps } from '../Market';
import type { Way } from '../records';

/** The chosen flights on one card, which tells their hours, and for whom they are. Their days stand above it. */
export function Itinerary({ market, allInfo: { param, selected } }: StepProps<ChosenFlights>) {
  const { logoOf, WayDetails } = market;
  const ways = selected.flatMap((option) => option.ways.map((way) => ({ way, option })));
  return (
    <>
      <Subject style={styles.days}>{ways.map(({ way }) => dayOf(way)).join('\n')}</Subject>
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
      <ReadOnlyField label="Passenger" value={String(param.totalPassenger)} />
      <ReadOnlyField label="Cabin Class" value={param.selectedCabin} />
    </>
  );
}

/** Such as "MNL - CEB: Wed, 01 May 2030", and when it lands, if that is another day. */
function dayOf(legs: Way) {
  const [first] = legs;
  const last = legs.at(-1) ?? first;
  const [departure, landing] = [first.DepartureTimeStamp, last.ArrivalTimeStamp].map(
    (stamp) => stamp.split('T')[0],
  );
  const day = `${first.Source} - ${last.Destination}: ${dayText(departure, 'ddd, DD MMM YYYY')}`;
  return departure === landing ? day : `${day}, lands ${dayText(landing, 'ddd')}`;
}

const styles = StyleSheet.create({ days: { marginBottom: 12 }, card: { gap: 12 } });
