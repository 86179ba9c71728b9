import type { HotelProperty } from '../records';

export const propertyTypes = ['Apartment', 'Hotel', 'Stay'] as const;

/** What lists of properties can be narrowed down to. */
export const typeFilters = Object.fromEntries(
  propertyTypes.map((type) => [type, ({ property_type }: HotelProperty) => property_type === type]),
);
