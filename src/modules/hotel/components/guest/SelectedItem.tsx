import { Button } from '../../../../components/Button';
import { DetailRow } from '../../../../components/DetailRow';
import { MoreLink } from '../../../../components/MoreLink';
import { SectionHeading } from '../../../../components/SectionHeading';
import { pesos } from '../../../../money';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useRequest } from '../../../../store/useRequest';
import { ownerOf, type HotelProperty } from '../../records';
import { useActions } from '../../requests';
import { fits, nightsText, stayPrice, type HotelSearchParams } from '../../stay';
import { DetailPage } from '../DetailPage';
import { PictureLine } from '../PictureLine';
import { PropertyReviews } from '../PropertyReviews';
import { PropertyMap } from '../PropertyMap';
import { RoomCard } from '../RoomCard';
import { Strip } from '../Strip';

interface SelectedItemProps {
  item: HotelProperty;
  searchParams: HotelSearchParams;
  /** opens the choice of rooms */
  onNext: () => void;
}

/** A property as its guests see it. */
export function SelectedItem({ item, searchParams, onNext }: SelectedItemProps) {
  const actions = useActions();
  const rooms = useRequest(actions.FetchRoomsHotel, { showsRefusal: true });
  useOnOpen(() => rooms.ask(item.id));
  const fitting = rooms.reply?.data.filter((room) => fits(room, searchParams)) ?? [];
  const isOffered = fitting.length > 0;
  return (
    <DetailPage
      picture={item.property_image}
      name={item.property_name}
      foot={isOffered && <Button label="Select Room" onPress={onNext} />}
    >
      <PictureLine picture="location" text={item.property_location} />
      <SectionHeading title="Details" />
      <DetailRow label="Property Type" value={item.property_type} />
      <DetailRow label="Property Owner" value={ownerOf(item)} />
      <SectionHeading title="Available Rooms">
        {isOffered && <MoreLink label="See all" onPress={onNext} />}
      </SectionHeading>
      <Strip request={rooms} rows={fitting} emptyText="No rooms available">
        {(room) => (
          <RoomCard
            isSmall
            item={room}
            price={pesos(stayPrice([room], searchParams))}
            note={nightsText(searchParams)}
          />
        )}
      </Strip>
      <PropertyReviews request={rooms} />
      <SectionHeading title="Location & Landmarks" />
      <DetailRow label="Location" value={item.property_location} />
      <DetailRow label="Landmarks" value={item.property_landmark} />
      <PropertyMap item={item} />
    </DetailPage>
  );
}
