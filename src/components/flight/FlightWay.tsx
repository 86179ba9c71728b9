/*
 * Draws one way of a trip in three lines: the carrier with its logo, the two end airports with a
 * track between them, and the two times. The legs are reduced to the first one's departure and the
 * last one's arrival, and both the times and the duration come from that pair. Airports between
 * the two ends are not shown.
 */
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';

import { inRow } from '../boxes';
import { Colors } from '../Colors';
import { heldText } from '../heldText';
import { Bold, Medium, Regular, Size } from '../letters';
import { Picture } from '../Picture';
import { clockTime, flightTime } from './flightTime';

interface Leg {
  /**
   * Only the first leg's carrier is shown, also where a later leg has another.
   */
  Carrier: string;
  Source: string;
  Destination: string;
  /** such as "2026-03-22T1805" */
  DepartureTimeStamp: string;
  /**
   * Has the same form as the departure, since both go through `clockTime` and `flightTime`.
   */
  ArrivalTimeStamp: string;
}

interface FlightWayProps {
  /** in flying order */
  legs: readonly [Leg, ...Leg[]];
  /**
   * Without it the carrier's name stands alone in its line.
   */
  logo?: ImageSourcePropType;
  /**
   * Chooses the word, its colour and the icon together; when left out, the way counts as outbound.
   */
  isReturn?: boolean;
  hasDates?: boolean;
}

/** One way of a trip, from its first airport to its last. */
export function FlightWay({ legs, logo, isReturn, hasDates }: FlightWayProps) {
  const [first] = legs;
  // The tuple type promises at least one leg, so the fallback is there for the type of `at`. With
  // a single leg, `first` and `last` are the same.
  const last = legs.at(-1) ?? first;
  const [departure, arrival] = [first.DepartureTimeStamp, last.ArrivalTimeStamp];
  // With `hasDates`, "2026-03-22T1805" becomes "2026-03-22 18:05"; without it, "18:05".
  const time = (stamp: string) => `${hasDates ? `${stamp.split('T')[0]} ` : ''}${clockTime(stamp)}`;
  // The dash leads over to the direction, which brings its own space: "1h30m -" and " RETURN" read
  // as "1h30m - RETURN".
  const duration = `${flightTime(departure, arrival)} -`;
  return (
    <View style={styles.way}>
      <View style={styles.line}>
        <Text style={styles.carrier} numberOfLines={1}>
          {first.Carrier}
        </Text>
        {logo && <Image source={logo} style={styles.logo} resizeMode="contain" />}
      </View>
      <View style={styles.line}>
        <Text style={styles.airport}>{first.Source}</Text>
        <View style={styles.route}>
          <View style={styles.tag}>
            <Text style={[styles.text, styles.duration]}>
              {duration}
              <Text style={[styles.direction, isReturn && styles.return]}>
                {isReturn ? ' RETURN' : ' OUTBOUND'}
              </Text>
            </Text>
            <Picture name={isReturn ? 'return_intl' : 'outbound'} style={styles.icon} />
          </View>
          <View style={styles.track}>
            <View style={styles.dot} />
            <View style={styles.rule} />
            <View style={styles.square} />
          </View>
        </View>
        <Text style={styles.airport}>{last.Destination}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.text}>{time(departure)}</Text>
        <Text style={styles.text}>{time(arrival)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  way: { gap: 4 },
  line: { ...inRow, justifyContent: 'space-between' },
  carrier: { flexShrink: 1, ...Medium.text, color: Colors.text12 },
  logo: { width: 66, height: 22 },
  airport: { ...Bold.title, color: Colors.text12 },
  text: { ...Regular.note, color: Colors.text9 },
  route: { flex: 1, marginHorizontal: 12 },
  tag: { ...inRow, justifyContent: 'center', gap: 4 },
  // It has no more room than the two airports leave it.
  duration: heldText(Size.note, 18, 1.3),
  direction: { fontFamily: 'Poppins-Medium', color: Colors.green02 },
  return: { color: '#EB5757' },
  icon: { width: 14, height: 14 },
  track: inRow,
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: Colors.colorPrimary },
  rule: { flex: 1, height: 1, backgroundColor: Colors.border3 },
  square: { width: 6, height: 6, backgroundColor: Colors.colorPrimary, transform: [{ rotate: '45deg' }] },
});
