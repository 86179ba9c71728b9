import { photoPasses } from '../../../../components/inputs/photoPasses';
import { useRequest } from '../../../../store/useRequest';
import { required } from '../../../../validators';
import type { HotelProperty } from '../../records';
import { useActions } from '../../requests';
import { RoomForm, type RoomEntry } from './RoomForm';

interface AddRoomsProps {
  selectedProperty: HotelProperty;
  /** opens the property's rooms */
  onRooms: () => void;
}

const blank: Omit<RoomEntry, 'id'> = {
  picture: undefined,
  room_name: '',
  room_quantity: '',
  room_price: '',
  isAvailable: false,
};

export function AddRooms({ selectedProperty, onRooms }: AddRoomsProps) {
  const actions = useActions();
  const adding = useRequest(actions.AddPropertyRoom, { onTold: onRooms });
  return (
    <RoomForm
      room={{ ...blank, id: selectedProperty.id }}
      capacity="Room Capacity"
      pictureRule={required}
      isSaving={adding.isBusy}
      onSave={({ picture, ...room }) =>
        photoPasses(picture) && adding.ask(selectedProperty.id, room, picture.uri)
      }
    />
  );
}
