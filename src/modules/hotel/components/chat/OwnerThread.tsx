import { shown } from '../../../../api/answers';
import { ownerOf, type HotelProperty } from '../../records';
import { Thread } from './Thread';

/** What a guest and a property's owner write to each other. */
export function OwnerThread({ item }: { item: HotelProperty }) {
  return (
    <Thread
      receiver={ownerOf(item)}
      receiver_R={item.owner?.regcode ?? shown(item.regcode_owner)}
      property_id={item.id}
      property_name={item.property_name}
    />
  );
}
