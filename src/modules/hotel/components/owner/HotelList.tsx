import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useRequest } from '../../../../store/useRequest';
import type { HotelProperty } from '../../records';
import { useActions } from '../../requests';
import { FilteredList } from '../FilteredList';
import { PropertyCard } from '../PropertyCard';
import { typeFilters } from '../propertyTypes';

/** The member's own properties. */
export function HotelList({ setSelectedItem }: { setSelectedItem: (property: HotelProperty) => void }) {
  const actions = useActions();
  const fetching = useRequest(actions.FetchHotelProperty, { showsRefusal: true });
  useOnOpen(() => fetching.ask());
  return (
    <FilteredList filters={typeFilters} request={fetching}>
      {(property) => <PropertyCard item={property} onSelected={() => setSelectedItem(property)} />}
    </FilteredList>
  );
}
