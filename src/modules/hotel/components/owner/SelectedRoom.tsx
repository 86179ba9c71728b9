import { Button } from '../../../../components/Button';
import { DetailRow } from '../../../../components/DetailRow';
import { SectionHeading } from '../../../../components/SectionHeading';
import { capacityOf, type HotelRoom } from '../../records';
import { nightPrice } from '../../stay';
import { DetailPage } from '../DetailPage';
import { PictureLine } from '../PictureLine';
import { RoomReviews } from '../RoomReviews';

/** A room as its owner sees it. */
export function SelectedRoom({ item, onEditRoom }: { item: HotelRoom; onEditRoom: () => void }) {
  const price = nightPrice(item);
  return (
    <DetailPage
      picture={item.room_image}
      name={item.room_name}
      foot={<Button label="Edit Room" onPress={onEditRoom} />}
    >
      <PictureLine picture="pricehotel" text={price} />
      <SectionHeading title="Room Details" />
      <DetailRow label="Price" value={price} />
      <DetailRow label="Ratings" value={`${item.room_rating ?? 0} ★`} />
      <DetailRow label="Room Capacity" value={`${capacityOf(item)} Occupants`} />
      <RoomReviews rooms={[item]} />
    </DetailPage>
  );
}
