import type { useForm } from '../../../components/inputs/useForm';
import type { Coded } from '../records';
import { nobody, type Counts } from './counts';
import type { City } from './lists';

export interface SearchValues {
  /** Abroad, an airport is found through its country and city. */
  originCountry: string;
  originCity: City | undefined;
  origin: Coded | undefined;
  destinationCountry: string;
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
  originCountry: '',
  originCity: undefined,
  origin: undefined,
  destinationCountry: '',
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
