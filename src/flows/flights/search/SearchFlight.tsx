import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../../components/Colors';
import { AnimatedInputDate } from '../../../components/inputs/AnimatedInputDate';
import { FormFields, type FieldTable } from '../../../components/inputs/FormFields';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { TabStrip } from '../../../components/TabStrip';
import { useForm } from '../../../forms/useForm';
import { useKept } from '../../../forms/useKept';
import { manila, notPast } from '../../../manila';
import { useDraftEnd } from '../../../store/draft';
import { useErrorHandler } from '../../../store/reportError';
import { useRequest } from '../../../store/useRequest';
import { required } from '../../../validators';
import { useChoices } from '../../useChoices';
import type { FlightSearch } from '../allInfo';
import type { Market } from '../Market';
import { passengersOf } from '../passengers';
import { totalOf } from './counts';
import { FeeNotice } from './FeeNotice';
import { airlinesOf } from './lists';
import { PassengerCounts } from './PassengerCounts';
import { blankSearch, type SearchValues } from './searchForm';

/** Asks where, when and with whom the customer flies. The tabs share what is entered. */
export function SearchFlight({ market }: { market: Market }) {
  const { tripTypes, Places, hasSeniors, passengers, customer } = market;
  useDraftEnd(passengers, customer);
  const handleError = useErrorHandler();
  const [trip, setTrip] = useKept('trip', tripTypes[0]);
  const form = useForm(blankSearch);
  const { values, field, set, passes } = form;
  const { counts, isSenior, leavedate, returndate } = values;
  const isRoundTrip = trip.id === '2';
  const isOffered = trip.id !== '3';

  const param = searchOf(values, isRoundTrip, hasSeniors);
  const search = useRequest(market.requests.SearchFlight, {
    // The form is locked meanwhile: it still says what was searched for.
    onReply({ data: { result, ...ids } }) {
      market.navigate('FlightResults', { allInfo: { param, search: ids }, result });
    },
    onFailure: (error) => handleError(error.kind === 'nothing' ? market.nothingFound : error),
  });

  /** Who still travels keeps what was entered, and nobody takes over that of somebody else. */
  function setParty(party: Partial<SearchValues>) {
    const places = placesOf(values);
    const kept = placesOf({ ...values, ...party }).map((place) => passengers.list[places.indexOf(place)]);
    passengers.arrange(kept);
    set(party);
  }

  function submit() {
    const isComplete = passes({
      ...market.placeRules(values),
      leavedate: [required(leavedate), notPast(leavedate)],
      returndate: isRoundTrip && required(returndate),
      airline: required(values.airline),
      selectedCabin: required(values.selectedCabin),
    });
    if (totalOf(counts) === 0) handleError('0 Passenger');
    else if (isComplete) search.ask(param);
  }

  const airlines = useChoices(airlinesOf(market.airlines), (rows) => rows);
  const choices: Partial<FieldTable<SearchValues>> = {
    airline: {
      kind: 'list',
      label: 'Airline',
      placeholder: 'Select Airline',
      icon: 'airline_domestic',
      ...airlines,
    },
    selectedCabin: {
      kind: 'list',
      label: 'Cabin Class',
      placeholder: 'Select Cabin Class',
      icon: 'cabin',
      options: ['Any'],
    },
  };

  return (
    <SheetScreen
      isLocked={search.isBusy}
      foot={isOffered && <StepButtons label="Search Flight" isBusy={search.isBusy} onNext={submit} />}
    >
      <FeeNotice market={market} />
      <TabStrip tabs={tripTypes} active={trip} onChange={setTrip} />
      {isOffered ? (
        <>
          <Places form={form} />
          <AnimatedInputDate
            {...field('leavedate')}
            label="Departing on"
            icon="date"
            format="YYYY/MM/DD"
            minimumDate="today"
            onChangeText={(date) =>
              // Nobody returns before leaving: the other date is asked for again.
              set({ leavedate: date, ...(returndate && returndate < date && { returndate: undefined }) })
            }
          />
          {isRoundTrip && (
            <AnimatedInputDate
              {...field('returndate')}
              label="Returning on"
              icon="date"
              format="YYYY/MM/DD"
              minimumDate={leavedate}
              disabled={!leavedate}
            />
          )}
          <PassengerCounts
            counts={counts}
            onChange={(changed) => setParty({ counts: changed })}
            seniors={
              hasSeniors
                ? {
                    isOn: isSenior,
                    onChange: (isOn) =>
                      setParty({ isSenior: isOn, counts: { ...counts, children: 0, infant: 0 } }),
                  }
                : undefined
            }
          />
          <FormFields fields={choices} field={field} />
        </>
      ) : (
        <Text style={styles.soon}>Notice. This service will be available soon.</Text>
      )}
    </SheetScreen>
  );
}

/** Seniors have the adults' places: they are the same people. */
const placesOf = ({ counts }: SearchValues) =>
  passengersOf(counts).map(({ kind, number }) => kind.pass + number);

function searchOf(values: SearchValues, isRoundTrip: boolean, hasSeniors: boolean): FlightSearch {
  const { origin, destination, airline, leavedate, returndate, counts, isSenior, selectedCabin } = values;
  const day = (date?: Date) => manila(date).format('YYYY-MM-DD');
  return {
    origin: origin?.code ?? '',
    destination: destination?.code ?? '',
    airline: airline?.code ?? '',
    leavedate: day(leavedate),
    returndate: isRoundTrip ? day(returndate) : '',
    ...counts,
    ...(hasSeniors && { senior: isSenior ? counts.adult : 0 }),
    totalPassenger: totalOf(counts),
    selectedCabin,
    date_title: manila(leavedate).format('DD MMM YYYY'),
  };
}

const styles = StyleSheet.create({
  soon: {
    marginTop: 32,
    fontFamily: 'Poppins-Italic',
    fontSize: 12,
    textAlign: 'center',
    color: Colors.text9,
  },
});
