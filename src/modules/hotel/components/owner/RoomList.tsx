import { StyleSheet, Text } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { Medium } from '../../../../components/letters';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useRequest } from '../../../../store/useRequest';
import { roomStatus, type HotelProperty, type HotelRoom } from '../../records';
import { useActions } from '../../requests';
import { nightPrice } from '../../stay';
import { FilteredList } from '../FilteredList';
import { RoomCard } from '../RoomCard';

interface RoomListProps {
  selectedProperty: HotelProperty;
  setSelectedItem: (room: HotelRoom) => void;
}

/** The rooms of one of the member's properties. */
export function RoomList({ selectedProperty, setSelectedItem }: RoomListProps) {
  const actions = useActions();
  const fetching = useRequest(actions.FetchRoomsHotelOwner, { showsRefusal: true });
  useOnOpen(() => fetching.ask(selectedProperty.id));
  return (
    <FilteredList
      filters={filters}
      request={fetching}
      emptyText={(status) => (status ? `No ${status} room` : 'No room')}
    >
      {(room) => (
        <RoomCard item={room} price={nightPrice(room)} onSelected={() => setSelectedItem(room)}>
          <Text style={styles.status}>{statusOf(room)}</Text>
          <Button label="Details" isPale style={styles.button} onPress={() => setSelectedItem(room)} />
        </RoomCard>
      )}
    </FilteredList>
  );
}

const filters = Object.fromEntries(
  Object.entries(roomStatus).map(([name, wanted]) => [name, ({ status }: HotelRoom) => status === wanted]),
);

const statusOf = ({ status }: HotelRoom) =>
  Object.entries(roomStatus).find(([, known]) => known === status)?.[0] ?? 'Occupied';

const styles = StyleSheet.create({
  status: { flex: 1, alignSelf: 'center', ...Medium.text, textAlign: 'center', color: Colors.colorPrimary },
  button: { flex: 1, height: 48 },
});
