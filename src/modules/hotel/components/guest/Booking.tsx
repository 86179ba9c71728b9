import { StyleSheet, Text } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { CounterRow } from '../../../../components/CounterRow';
import { AnimatedInputAccSetting } from '../../../../components/inputs/AnimatedInputAccSetting';
import { AnimatedInputDate } from '../../../../components/inputs/AnimatedInputDate';
import { Regular } from '../../../../components/letters';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useForm } from '../../../../forms/useForm';
import { notPast } from '../../../../manila';
import { useRequest } from '../../../../store/useRequest';
import { required } from '../../../../validators';
import type { HotelProperty } from '../../records';
import { useActions } from '../../requests';
import { nightsBetween, type HotelSearchParams } from '../../stay';

interface BookingProps {
  /** told what is searched for */
  setSearch: (search: HotelSearchParams) => void;
  onFound: (properties: readonly HotelProperty[]) => void;
}

interface Wishes {
  location: string;
  checkIn: Date | undefined;
  checkOut: Date | undefined;
  rooms: number;
  adult: number;
  children: number;
}

const blank: Wishes = {
  location: '',
  checkIn: undefined,
  checkOut: undefined,
  rooms: 1,
  adult: 1,
  children: 0,
};

/** Asks a guest where and when, and who comes along. */
export function Booking({ setSearch, onFound }: BookingProps) {
  const actions = useActions();
  const { values, field, set, passes } = useForm(blank);
  const { location, checkIn, checkOut, rooms, adult, children } = values;
  const searching = useRequest(actions.SearchHotels, { onReply: ({ data }) => onFound(data) });

  function onSearchLocation() {
    const isComplete = passes({
      location: required(location),
      checkIn: [required(checkIn), notPast(checkIn)],
      checkOut: required(checkOut),
    });
    if (!isComplete || !checkIn || !checkOut) return;
    const search = {
      property_location: location,
      occupancy_count: adult + children,
      checkIn,
      checkOut,
      adult,
      children,
      totalDays: nightsBetween(checkIn, checkOut),
    };
    setSearch(search);
    searching.ask(search);
  }

  /** Where each adult has a child along, that one leaves too. */
  const fewerAdults = () => set({ adult: adult - 1, children: adult === children ? children - 1 : children });

  return (
    <SheetScreen
      heading="Find a perfect place to stay"
      isLocked={searching.isBusy}
      foot={
        <Button label="Search" isLoad={searching.isBusy} color={Colors.white} onPress={onSearchLocation} />
      }
    >
      <Text style={styles.text}>Still looking for the perfect accommodation?</Text>
      <AnimatedInputAccSetting {...field('location')} label="Search Location" icon="place" />
      <AnimatedInputDate
        {...field('checkIn')}
        label="Check-In"
        icon="calendarblue"
        format="YYYY/MM/DD"
        minimumDate="today"
        onChangeText={(date) =>
          set({ checkIn: date, ...(checkOut && checkOut < date && { checkOut: undefined }) })
        }
      />
      <AnimatedInputDate
        {...field('checkOut')}
        label="Check-Out"
        icon="calendarblue"
        format="YYYY/MM/DD"
        minimumDate={checkIn ?? 'today'}
      />
      <CounterRow
        label="Room"
        count={rooms}
        onLess={rooms > 0 ? () => set({ rooms: rooms - 1 }) : undefined}
        onMore={() => set({ rooms: rooms + 1 })}
      />
      <CounterRow
        label="Adult"
        hint="12 years old above"
        count={adult}
        onLess={adult > (children > 0 ? 1 : 0) ? fewerAdults : undefined}
        onMore={() => set({ adult: adult + 1 })}
      />
      <CounterRow
        label="Children"
        hint="2-11 years old"
        count={children}
        onLess={children > 0 ? () => set({ children: children - 1 }) : undefined}
        onMore={adult > 0 ? () => set({ children: children + 1 }) : undefined}
      />
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  text: { ...Regular.text, color: Colors.text9 },
});
