import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppConfig } from '../../../../api/AppConfig';
import { Colors } from '../../../../components/Colors';
import { AnimatedInputAccSetting } from '../../../../components/inputs/AnimatedInputAccSetting';
import { IconInputDropdown } from '../../../../components/inputs/IconInputDropdown';
import { photoPasses } from '../../../../components/inputs/photoPasses';
import { useForm } from '../../../../components/inputs/useForm';
import { SectionHeading } from '../../../../components/SectionHeading';
import { PlaceField } from '../../../../flows/places/PlaceField';
import type { Place } from '../../../../flows/places/places';
import { showAlert } from '../../../../platform/alert';
import type { PickedPicture } from '../../../../platform/pickPicture';
import type { Position } from '../../../../platform/position';
import { StreetMap } from '../../../../platform/StreetMap';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { required } from '../../../../validators';
import { useActions } from '../../requests';
import type { PropertyDetails } from '../../requests/lodgings';
import { propertyTypes } from '../propertyTypes';
import { Amenities } from './Amenities';
import { LodgingForm } from './LodgingForm';

interface AddPropertyProps {
  /** where the member is, as far as the phone knew when the form opened */
  position?: Position;
  /** opens the member's properties */
  onProperties: () => void;
}

interface NewProperty extends Omit<PropertyDetails, 'property_location'> {
  picture: PickedPicture | undefined;
  /** what stands in the search field */
  location: string;
}

const blank: NewProperty = {
  picture: undefined,
  property_type: '',
  property_name: '',
  location: '',
  property_landmark: '',
};

const manila = { latitude: 14.5995, longitude: 120.9842 };

export function AddProperty({ position, onProperties }: AddPropertyProps) {
  const actions = useActions();
  const member = useSession();
  const { values, field, passes } = useForm(blank);
  const [place, setPlace] = useState<Place>();
  const [spot, setSpot] = useState(position);
  const adding = useRequest(actions.AddHotelProperty, {
    onReply: () =>
      showAlert('Information', 'Property successfully added!', [{ text: 'Okay', onPress: onProperties }], {
        cancelable: false,
      }),
  });

  function onSave() {
    const { picture, property_type, property_name, location } = values;
    const isChosen = location === place?.description;
    const isComplete = passes({
      picture: required(picture),
      property_type: required(property_type),
      property_name: required(property_name),
      location: location !== '' && !isChosen && 'Please choose a place from the list.',
    });
    if (!isComplete || !photoPasses(picture)) return;
    const street = isChosen ? place.terms.slice(0, 2) : [];
    const property_location = street.map(({ value }) => value).join(' ');
    adding.ask({ ...values, property_location }, spot, member, picture.uri);
  }

  return (
    <LodgingForm picture={field('picture')} onSave={onSave} isSaving={adding.isBusy}>
      <SectionHeading title="Details" />
      <IconInputDropdown
        {...field('property_type')}
        icon="cityblue"
        placeholder="Select Type"
        options={propertyTypes}
        tickColor="#E81932"
      />
      <AnimatedInputAccSetting {...field('property_name')} label="Property Name" icon="cityblue" />
      <SectionHeading title="Locations Landmark" />
      <StreetMap
        centre={spot ?? manila}
        span={[0.00722, 0.0151]}
        marker={spot && 'Your property'}
        onMove={setSpot}
        style={styles.map}
      />
      <PlaceField
        {...field('location')}
        label="Location"
        icon="location"
        searchKey={AppConfig.googlekey}
        onChoose={(chosen, where) => {
          setPlace(chosen);
          setSpot(where);
        }}
      />
      <AnimatedInputAccSetting {...field('property_landmark')} label="Landmark" icon="cityblue" />
      <Amenities />
    </LodgingForm>
  );
}

const styles = StyleSheet.create({
  map: { height: 220, borderWidth: 2, borderColor: Colors.border3, borderRadius: 20, overflow: 'hidden' },
});
