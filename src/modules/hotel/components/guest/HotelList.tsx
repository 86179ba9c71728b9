import { useStore } from '../../../../store/store';
import { roomStatus, type HotelProperty } from '../../records';
import { FilteredList } from '../FilteredList';
import { PropertyCard } from '../PropertyCard';
import { typeFilters } from '../propertyTypes';

/** The properties that the last search has found, as far as they have a free room. */
export function HotelList({ setSelectedItem }: { setSelectedItem: (property: HotelProperty) => void }) {
  const found = useStore(({ hotel }) => hotel.SearchHotelsResponse.data.data) ?? [];
  return (
    <FilteredList
      heading="Available Hotels"
      filters={typeFilters}
      rows={found.filter(({ rooms }) => rooms.some(({ status }) => status === roomStatus.Available))}
    >
      {(property) => <PropertyCard item={property} onSelected={() => setSelectedItem(property)} />}
    </FilteredList>
  );
}
