import { DetailRow } from '../../../../components/DetailRow';
import { pesos } from '../../../../money';
import { capacityOf, type HotelRoom } from '../../records';
import { nightsText, stayPrice, type HotelSearchParams } from '../../stay';
import { DetailPage } from '../DetailPage';
import { PictureLine } from '../PictureLine';
import { RoomReviews } from '../RoomReviews';

/** A room as its guests see it. */
export function SelectedRoom({ item, searchParams }: { item: HotelRoom; searchParams: HotelSearchParams }) {
  return (
    <DetailPage picture={item.room_image} name={item.room_name}>
      <PictureLine
        picture="pricehotel"
        text={pesos(stayPrice([item], searchParams))}
        note={nightsText(searchParams)}
      />
      <DetailRow label="Room Capacity" value={`${capacityOf(item)} Occupants`} />
      <DetailRow label="Room Details" value="2 Bedrooms" />
      <RoomReviews hasAuthors rooms={[item]} />
    </DetailPage>
  );
}
