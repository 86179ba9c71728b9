import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { pesos } from '../../../../money';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { isSecondTap } from '../../../../platform/strayTap';
import { textScale } from '../../../../platform/textScale';
import { useRequest } from '../../../../store/useRequest';
import type { HotelProperty, HotelRoom } from '../../records';
import { useActions } from '../../requests';
import { fits, nightsText, stayPrice, type HotelSearchParams } from '../../stay';
import { FilteredList } from '../FilteredList';
import { RoomCard } from '../RoomCard';
import { Footer } from './Footer';

interface AvailableRoomListProps {
  item: HotelProperty;
  searchParams: HotelSearchParams;
  /** opens a room's details */
  setSelectedItem: (room: HotelRoom) => void;
  onBook: (rooms: HotelRoom[]) => void;
  onBookingChat: () => void;
}

/** The rooms that fit the party, of which any number can be booked together. */
export function AvailableRoomList({
  item,
  searchParams,
  setSelectedItem,
  onBook,
  onBookingChat,
}: AvailableRoomListProps) {
  const actions = useActions();
  const [selected, setSelected] = useState<HotelRoom[]>([]);
  const fetching = useRequest(actions.FetchRoomsHotel, { showsRefusal: true });
  useOnOpen(() => fetching.ask(item.id));

  const toggle = (room: HotelRoom) =>
    setSelected((last) => (last.includes(room) ? last.filter((each) => each !== room) : [...last, room]));

  return (
    <FilteredList
      heading="Available Rooms"
      request={fetching}
      passes={(room) => fits(room, searchParams)}
      foot={
        <Footer
          total={stayPrice(selected, searchParams)}
          onBook={() => onBook(selected)}
          onBookingChat={onBookingChat}
        />
      }
    >
      {(room) => {
        const isSelected = selected.includes(room);
        return (
          <RoomCard
            item={room}
            price={pesos(stayPrice([room], searchParams))}
            note={nightsText(searchParams)}
          >
            <Button
              label={isSelected ? 'Selected' : 'Select'}
              icon={isSelected ? 'selected' : undefined}
              style={[styles.button, isSelected ? styles.selected : styles.select]}
              labelStyle={[styles.label, isSelected && styles.selectedLabel]}
              // The second tap of a double tap would take the room back.
              onPress={() => !isSecondTap() && toggle(room)}
            />
            <Button label="Details" isPale style={styles.button} onPress={() => setSelectedItem(room)} />
          </RoomCard>
        );
      }}
    </FilteredList>
  );
}

const styles = StyleSheet.create({
  button: { flexGrow: 1, flexBasis: 80 * textScale, height: 48 },
  select: { borderWidth: 1, borderColor: Colors.border4, backgroundColor: Colors.bg4 },
  selected: { borderWidth: 1, borderColor: Colors.colorPrimary, backgroundColor: Colors.colorPrimary2 },
  label: { color: Colors.text12 },
  selectedLabel: { color: Colors.colorPrimary },
});
