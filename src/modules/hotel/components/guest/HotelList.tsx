import type { HotelProperty } from '../../records';
import { FilteredList } from '../FilteredList';
import { PropertyCard } from '../PropertyCard';
import { typeFilters } from '../propertyTypes';

interface HotelListProps {
  found: readonly HotelProperty[];
  setSelectedItem: (property: HotelProperty) => void;
}

/** What the search has found. */
export function HotelList({ found, setSelectedItem }: HotelListProps) {
  return (
    <FilteredList heading="Available Hotels" filters={typeFilters} request={{ reply: { data: found } }}>
      {(property) => <PropertyCard item={property} onSelected={() => setSelectedItem(property)} />}
    </FilteredList>
  );
}
