import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { shown } from '../../../api/answers';
import { inRow } from '../../../components/boxes';
import { ChoiceList } from '../../../components/ChoiceList';
import { Colors } from '../../../components/Colors';
import { EmptyList } from '../../../components/EmptyList';
import { Medium, Regular } from '../../../components/letters';
import { Picture } from '../../../components/Picture';
import { Refreshing } from '../../../components/Refreshing';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { useRefilledList } from '../../../components/useRefilledList';
import { centavos } from '../../../money';
import { useHeading } from '../../../navigation/headings';
import { showAlert } from '../../../platform/alert';
import { Pressable } from '../../../platform/Pressable';
import { isRoundTrip, type FlightSearch } from '../allInfo';
import type { FlightOption } from '../records';

interface FlightListProps {
  param: FlightSearch;
  options: readonly FlightOption[];
  /** tells more beside the date */
  note?: string;
  /** stands over the list */
  heading?: string;
  emptyText: string;
  buttonLabel: string;
  onGo: (chosen: FlightOption) => void;
  /** draws an option */
  children: (option: FlightOption) => ReactNode;
}

/** What a search has found, in the server's order or with the highest fare first. One option is chosen. */
export function FlightList({
  param,
  options,
  note,
  heading,
  emptyText,
  buttonLabel,
  onGo,
  children,
}: FlightListProps) {
  const [given] = useState(options);
  const [order, setOrder] = useState(given);
  const [chosen, setChosen] = useState<FlightOption>();
  const rows = useRefilledList(order);
  const isSorted = order !== given;
  const [origin, destination] = [shown(param.origin), shown(param.destination)];
  const route = `${origin} to ${destination}`;

  return (
    <SheetScreen
      contentStyle={styles.head}
      list={
        <ChoiceList
          label="Flight"
          rows={rows}
          idOf={(option) => option}
          chosen={chosen}
          onChoose={setChosen}
          ListEmptyComponent={rows ? <EmptyList text={emptyText} /> : <Refreshing />}
        >
          {(option) => <View style={styles.card}>{children(option)}</View>}
        </ChoiceList>
      }
      foot={
        <StepButtons
          label={buttonLabel}
          onNext={() => (chosen ? onGo(chosen) : showAlert('Error', 'Please Select Flight'))}
        />
      }
    >
      <View ref={useHeading(route)} accessible role="heading" aria-label={route} style={styles.route}>
        <Text style={styles.airport}>{origin}</Text>
        <Picture name={isRoundTrip(param) ? 'roundtrip' : 'oneway'} style={styles.icon} />
        <Text style={styles.airport}>{destination}</Text>
      </View>
      <Text style={styles.date}>{[param.date_title, note].filter(Boolean).join(' • ')}</Text>
      {heading && <Text style={styles.date}>{heading}</Text>}
      <View style={styles.columns}>
        <Text style={styles.column}>Airlines</Text>
        <Pressable
          role="button"
          aria-label={isSorted ? 'Price, highest first' : 'Price'}
          style={styles.sort}
          onPress={() => setOrder(isSorted ? given : highestFirst(given))}
        >
          <Text style={styles.column}>Price</Text>
          <Picture name={isSorted ? 'arrowup' : 'arrowdown'} style={styles.icon} />
        </Pressable>
      </View>
    </SheetScreen>
  );
}

/** Of equal fares, the server's last comes first. */
const highestFirst = (options: readonly FlightOption[]) =>
  [...options]
    .sort((one, other) => centavos(one.Pricing.TotalFee) - centavos(other.Pricing.TotalFee))
    .reverse();

const styles = StyleSheet.create({
  head: { gap: 2 },
  route: { minHeight: 44, ...inRow, gap: 12 },
  airport: { fontFamily: 'Poppins-Bold', fontSize: 20, color: Colors.text12 },
  icon: { width: 20, height: 20 },
  date: { ...Regular.text, color: Colors.text9 },
  columns: {
    alignSelf: 'stretch',
    ...inRow,
    justifyContent: 'space-around',
    marginTop: 10,
    borderRadius: 14,
    backgroundColor: Colors.bg9,
  },
  column: { ...Medium.text, color: Colors.text11 },
  sort: { minHeight: 44, ...inRow, gap: 10, paddingHorizontal: 12 },
  card: { gap: 10 },
});
