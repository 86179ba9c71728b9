import { Checkbox } from '../../../../components/inputs/Checkbox';
import { FormFields, type FieldTable } from '../../../../components/inputs/FormFields';
import { SectionHeading } from '../../../../components/SectionHeading';
import { useForm } from '../../../../forms/useForm';
import type { PickedPicture } from '../../../../platform/pickPicture';
import { required, type Rule } from '../../../../validators';
import { wholePart, type HotelRoom } from '../../records';
import type { RoomDetails } from '../../requests/lodgings';
import { LodgingForm } from './LodgingForm';

export interface RoomEntry extends RoomDetails {
  /** the room's own, or that of the lodging which gets it: rooms may be alike in all else */
  id: HotelRoom['id'];
  picture: PickedPicture | undefined;
}

interface RoomFormProps {
  room: RoomEntry;
  /** what its capacity is called here */
  capacity: string;
  pictureRule?: (picture: PickedPicture | undefined) => Rule;
  onSave: (room: RoomEntry) => void;
  isSaving: boolean;
}

export function RoomForm({ room, capacity, pictureRule, onSave, isSaving }: RoomFormProps) {
  // The network has no place yet for the last two.
  const { values, field, passes } = useForm({ ...room, description: '', services: '' });
  const fields: Partial<FieldTable<typeof values>> = {
    room_name: { label: 'Room Name', icon: 'cityblue' },
    room_quantity: { label: capacity, icon: 'code', keyboardType: 'numeric', filter: asTyped },
    description: { label: 'Details Description', icon: 'cityblue' },
    room_price: { label: 'Price per night', icon: 'priceblue', keyboardType: 'decimal-pad', filter: asTyped },
    services: { label: 'Additional Services', icon: 'cityblue' },
  };
  const isAvailable = field('isAvailable');

  function save() {
    const isComplete = passes({
      picture: pictureRule?.(values.picture),
      room_name: required(values.room_name),
      room_quantity: [
        required(values.room_quantity),
        !(wholePart(values.room_quantity) > 0) && 'At least one guest must fit in.',
      ],
      room_price: [
        required(values.room_price),
        !(wholePart(values.room_price) > 0) && 'A night costs at least PHP 1.00.',
      ],
    });
    if (isComplete) onSave(values);
  }

  return (
    <LodgingForm picture={field('picture')} onSave={save} isSaving={isSaving}>
      <SectionHeading title="Details" />
      <FormFields fields={fields} field={field} />
      <Checkbox label="Room is Available" value={isAvailable.value} onChange={isAvailable.onChangeText} />
    </LodgingForm>
  );
}

/** A host may write "4-5", or "1,500/night". */
const asTyped = String;
