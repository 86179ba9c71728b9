import type { useForm } from '../../../forms/useForm';
import type { Coded } from '../records';
import { nobody, type Counts } from './counts';
import type { City, Country } from './lists';

export interface SearchValues {
  /** Abroad, an airport is found through its country and city. */
  originCountry: Country | undefined;
  originCity: City | undefined;
  origin: Coded | undefined;
  destinationCountry: Country | undefined;
  destinationCity: City | undefined;
  destination: Coded | undefined;
  leavedate: Date | undefined;
  returndate: Date | undefined;
  counts: Counts;
  isSenior: boolean;
  airline: Coded | undefined;
  selectedCabin: string;
}

export const blankSearch: SearchValues = {
  originCountry: undefined,
  originCity: undefined,
  origin: undefined,
  destinationCountry: undefined,
  destinationCity: undefined,
  destination: undefined,
  leavedate: undefined,
  returndate: undefined,
  counts: nobody,
  isSenior: false,
  airline: undefined,
  selectedCabin: '',
};

export type SearchForm = ReturnType<typeof useForm<SearchValues>>;
