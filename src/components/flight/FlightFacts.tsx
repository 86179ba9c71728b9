/*
 * Lays out a row with the flight's number, its class and its price, and under it a warning where
 * the leg has one. It keeps no state and formats nothing beyond joining the given texts.
 */
import { StyleSheet, Text, View } from 'react-native';

import { inRow } from '../boxes';
import { Colors } from '../Colors';
import { Regular } from '../letters';
import { Picture } from '../Picture';

interface FlightFactsProps {
  leg: { CarrierID: string; FlightNumber: string; Class: string; WarningText: string };
  /**
   * The amount comes ready to show: only "P " is put before it.
   */
  price: string;
}

/** Which flight it is, what it costs, and what the member must know before. */
export function FlightFacts({ leg, price }: FlightFactsProps) {
  // An empty `WarningText` leaves out the whole warning row, icon included.
  const { CarrierID, FlightNumber, Class, WarningText } = leg;
  return (
    <>
      <View style={styles.line}>
        <Text style={styles.chip}>{`F.N: # ${CarrierID}-${FlightNumber}`}</Text>
        <Text style={styles.chip}>{`Class ${Class}`}</Text>
        <Text style={styles.price}>{`P ${price}`}</Text>
      </View>
      {WarningText !== '' && (
        <View style={styles.warning}>
          <Picture name="note_international" style={styles.icon} />
          <Text style={styles.text}>{WarningText}</Text>
        </View>
      )}
    </>
  );
}

/**
 * Shared by the chips and the warning, and declared above `styles` because the sheet is built, and
 * spreads it, as soon as the module loads.
 */
const text = { ...Regular.note, color: Colors.text9 };

const styles = StyleSheet.create({
  line: { ...inRow, flexWrap: 'wrap', gap: 6 },
  chip: {
    ...text,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: Colors.bg9,
  },
  price: {
    flexGrow: 1,
    fontFamily: 'Poppins-Bold',
    fontSize: 15,
    textAlign: 'right',
    color: Colors.colorPrimary,
  },
  warning: { ...inRow, gap: 6 },
  icon: { width: 14, height: 14 },
  text: { ...text, flexShrink: 1 },
});
