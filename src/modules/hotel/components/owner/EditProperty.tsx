import { AnimatedInputAccSetting } from '../../../../components/inputs/AnimatedInputAccSetting';
import { IconInputDropdown } from '../../../../components/inputs/IconInputDropdown';
import { SectionHeading } from '../../../../components/SectionHeading';
import { useForm } from '../../../../forms/useForm';
import { useRequest } from '../../../../store/useRequest';
import { required } from '../../../../validators';
import type { HotelProperty } from '../../records';
import { useActions } from '../../requests';
import { Amenities } from './Amenities';
import { LodgingForm } from './LodgingForm';
import { newPicture, storedPicture } from './storedPicture';

interface EditPropertyProps {
  item: HotelProperty;
  /** shows the property as it was saved; without it, all that are stored */
  setItem: (property?: HotelProperty) => void;
}

export function EditProperty({ item, setItem }: EditPropertyProps) {
  const actions = useActions();
  const { values, field, passes } = useForm({
    id: item.id,
    picture: storedPicture(item.property_image),
    property_type: item.property_type,
    property_name: item.property_name,
    property_location: item.property_location,
    property_landmark: item.property_landmark,
  });
  const saving = useRequest(actions.EditHotelProperty, { onReply: ({ data }) => setItem(data) });

  function onSave() {
    const { picture, property_name, property_location } = values;
    const rules = { property_name: required(property_name), property_location: required(property_location) };
    if (passes(rules)) {
      saving.ask(item, values, newPicture(picture, item.property_image));
    }
  }

  return (
    <LodgingForm picture={field('picture')} onSave={onSave} isSaving={saving.isBusy}>
      <SectionHeading title="Details" />
      <IconInputDropdown
        {...field('property_type')}
        icon="cityblue"
        placeholder="Select Type"
        options={['Hotel']}
      />
      <AnimatedInputAccSetting {...field('property_name')} label="Property Name" icon="cityblue" />
      <SectionHeading title="Locations & Landmark" />
      <AnimatedInputAccSetting {...field('property_location')} label="Location" icon="place" />
      <AnimatedInputAccSetting {...field('property_landmark')} label="Landmark" icon="place" />
      <Amenities />
    </LodgingForm>
  );
}
