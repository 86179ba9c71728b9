import { useStore } from '../../../../store/store';
import type { HotelProperty } from '../../records';
import { FilteredList } from '../FilteredList';
import { PropertyCard } from '../PropertyCard';
import { typeFilters } from '../propertyTypes';

/** What the last search has found. */
export function HotelList({ setSelectedItem }: { setSelectedItem: (property: HotelProperty) => void }) {
  const found = useStore(({ hotel }) => hotel.SearchHotelsResponse.data.data);
  return (
    <FilteredList heading="Available Hotels" filters={typeFilters} rows={found}>
      {(property) => <PropertyCard item={property} onSelected={() => setSelectedItem(property)} />}
    </FilteredList>
  );
}
