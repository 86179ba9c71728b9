import { StyleSheet } from 'react-native';

import { AppConfig } from '../../../../AppConfig';
import { Colors } from '../../../../components/Colors';
import { AnimatedInputAccSetting } from '../../../../components/inputs/AnimatedInputAccSetting';
import { IconInputDropdown } from '../../../../components/inputs/IconInputDropdown';
import { photoPasses } from '../../../../components/inputs/photoPasses';
import { SectionHeading } from '../../../../components/SectionHeading';
import { StreetMap } from '../../../../components/StreetMap';
import { PlaceField } from '../../../../flows/places/PlaceField';
import { locatePlace, type Place } from '../../../../flows/places/places';
import { useForm } from '../../../../forms/useForm';
import { useKept } from '../../../../forms/useKept';
import type { PickedPicture } from '../../../../platform/pickPicture';
import type { Position } from '../../../../platform/position';
import { useErrorHandler } from '../../../../store/reportError';
import { useRequest } from '../../../../store/useRequest';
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
  /** chosen from what the search has found */
  place: Place | undefined;
  /** where on the map it lies */
  spot: Position | undefined;
}

const blank: NewProperty = {
  picture: undefined,
  place: undefined,
  spot: undefined,
  property_type: '',
  property_name: '',
  location: '',
  property_landmark: '',
};

const manila = { latitude: 14.5995, longitude: 120.9842 };

export function AddProperty({ position, onProperties }: AddPropertyProps) {
  const actions = useActions();
  const { values, field, set, passes, clear } = useForm({ ...blank, spot: position });
  const { place, spot } = values;
  const [isMarked, setIsMarked] = useKept('marked', false);
  const handleError = useErrorHandler();
  const locating = useRequest(locatePlace, {
    onReply: (found) => set({ spot: found }),
    onFailure(error) {
      handleError(error);
      // The marker still stands where another place is.
      set({ spot: undefined });
    },
  });
  const adding = useRequest(actions.AddHotelProperty, { onTold: onProperties });

  const location = field('location');
  function onSave() {
    const { picture, property_type, property_name } = values;
    const isComplete = passes({
      picture: required(picture),
      property_type: required(property_type),
      property_name: required(property_name),
      location: [
        required(values.location),
        !spot && 'Please choose a place from the list, or drag the marker to where it lies.',
      ],
    });
    if (!isComplete || !photoPasses(picture)) return;
    const street = place?.terms.slice(0, 2).map(({ value }) => value);
    const property_location =
      (values.location === place?.description && street?.join(' ')) || values.location;
    adding.ask({ ...values, property_location }, spot, picture.uri);
  }

  return (
    <LodgingForm
      picture={field('picture')}
      onSave={onSave}
      isSaving={adding.isBusy}
      isWaiting={locating.isBusy}
    >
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
        // A position that comes late would only seem to be taken.
        centre={spot ?? manila}
        span={[0.00722, 0.0151]}
        marker="Your property"
        onMove={(moved) => {
          set({ spot: moved });
          setIsMarked(true);
          clear();
        }}
        style={styles.map}
      />
      <PlaceField
        {...location}
        onChangeText={(text) => {
          locating.cancel();
          setIsMarked(false);
          location.onChangeText(text);
        }}
        label="Location"
        icon="place"
        searchKey={AppConfig.googlekey}
        unknown="No place found. Please drag the marker to where it lies."
        onChoose={(chosen) => {
          set({ place: chosen });
          locating.ask(chosen, AppConfig.googlekey);
        }}
        isPlaced={isMarked}
        isUnplaced={Boolean(locating.error)}
      />
      <AnimatedInputAccSetting {...field('property_landmark')} label="Landmark" icon="place" />
      <Amenities />
    </LodgingForm>
  );
}

const styles = StyleSheet.create({
  map: { height: 220, borderWidth: 2, borderColor: Colors.border3, borderRadius: 20, overflow: 'hidden' },
});
