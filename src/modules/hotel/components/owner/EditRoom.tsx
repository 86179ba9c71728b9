import { shown } from '../../../../api/answers';
import { useRequest } from '../../../../store/useRequest';
import { roomStatus, type HotelRoom } from '../../records';
import { useActions } from '../../requests';
import { RoomForm } from './RoomForm';
import { newPicture, storedPicture } from './storedPicture';

interface EditRoomProps {
  item: HotelRoom;
  /** shows the room as it was saved; without it, all that are stored */
  setItem: (room?: HotelRoom) => void;
}

export function EditRoom({ item, setItem }: EditRoomProps) {
  const actions = useActions();
  const saving = useRequest(actions.EditRoomHotel, { onReply: ({ data }) => setItem(data) });
  return (
    <RoomForm
      room={{
        id: item.id,
        picture: storedPicture(item.room_image),
        room_name: item.room_name,
        room_quantity: shown(item.room_quantity),
        room_price: shown(item.room_price),
        isAvailable: item.status === roomStatus.Available,
      }}
      capacity="Quantity"
      isSaving={saving.isBusy}
      onSave={({ picture, ...room }) => saving.ask(item, room, newPicture(picture, item.room_image))}
    />
  );
}
