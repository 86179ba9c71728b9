import { StyleSheet, View } from 'react-native';

import { Button } from '../../../../components/Button';
import { DetailRow } from '../../../../components/DetailRow';
import { MoreLink } from '../../../../components/MoreLink';
import { SectionHeading } from '../../../../components/SectionHeading';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useRequest } from '../../../../store/useRequest';
import { ownerOf, type HotelProperty } from '../../records';
import { useActions } from '../../requests';
import { nightPrice } from '../../stay';
import { DetailPage } from '../DetailPage';
import { PictureLine } from '../PictureLine';
import { PropertyReviews } from '../PropertyReviews';
import { RoomCard } from '../RoomCard';
import { Strip } from '../Strip';

interface SelectedItemProps {
  item: HotelProperty;
  onRooms: () => void;
  onAddRooms: () => void;
  onEditProperty: () => void;
}

/** A property as its owner sees it. */
export function SelectedItem({ item, onRooms, onAddRooms, onEditProperty }: SelectedItemProps) {
  const actions = useActions();
  const rooms = useRequest(actions.FetchRoomsHotelOwner, { showsRefusal: true });
  useOnOpen(() => rooms.ask(item.id));
  return (
    <DetailPage
      picture={item.property_image}
      name={item.property_name}
      foot={<Button label="Edit Property" onPress={onEditProperty} />}
    >
      <PictureLine picture="location" text={item.property_location} />
      <SectionHeading title="Property Details" />
      <DetailRow label="Property Type" value={item.property_type} />
      <DetailRow label="Owner" value={ownerOf(item)} />
      <SectionHeading title="Available Rooms">
        <View style={styles.links}>
          <MoreLink label="New" onPress={onAddRooms} />
          <MoreLink label="See all" onPress={onRooms} />
        </View>
      </SectionHeading>
      <Strip request={rooms} rows={rooms.reply?.data} emptyText="No Room Registered">
        {(room) => <RoomCard isSmall item={room} price={nightPrice(room)} />}
      </Strip>
      <PropertyReviews request={rooms} />
      <SectionHeading title="Location & Landmarks" />
      <DetailRow label="Location" value={item.property_location} />
      <DetailRow label="Landmarks" value={item.property_landmark} />
    </DetailPage>
  );
}

const styles = StyleSheet.create({ links: { flexDirection: 'row', gap: 16 } });
