import { FloatingDropdown } from '../../../components/inputs/FloatingDropdown';
import type { Options } from '../../../components/Options/Option';
import { SectionHeading } from '../../../components/SectionHeading';
import { citiesOf, countries, type Country } from '../../../flows/flights/search/lists';
import type { SearchForm } from '../../../flows/flights/search/searchForm';
import { listFailure, useChoices } from '../../../flows/useChoices';
import { useErrorHandler } from '../../../store/reportError';
import { useRequest } from '../../../store/useRequest';

/** Asks for the two airports, each by its country and city. */
export function AirportChoice({ form }: { form: SearchForm }) {
  const list = useChoices(countries, (rows) => rows);
  return (
    <>
      <Side title="Origin" form={form} names={origin} countries={list} />
      <Side
        title="Destination"
        form={form}
        names={destination}
        countries={list}
        taken={form.values.originCountry}
      />
    </>
  );
}

const origin = { country: 'originCountry', city: 'originCity', airport: 'origin' } as const;
const destination = {
  country: 'destinationCountry',
  city: 'destinationCity',
  airport: 'destination',
} as const;

interface SideProps {
  title: 'Origin' | 'Destination';
  form: SearchForm;
  names: typeof origin | typeof destination;
  countries: Options<Country>;
  /** the country that can't be chosen here */
  taken?: Country;
}

function Side({ title, form, names, countries: list, taken }: SideProps) {
  const handleError = useErrorHandler();
  const cities = useRequest(citiesOf);
  const country = form.field(names.country);
  const city = form.field(names.city);
  const airport = form.field(names.airport);
  const current = country.value;

  function chooseCountry(chosen: Country) {
    // Only a destination starts anew when its country is chosen again.
    if (names === origin && chosen.code === current?.code) return;
    if (chosen.code === taken?.code) return handleError('Please select other destination');
    country.onChangeText(chosen);
    city.onChangeText(undefined);
    airport.onChangeText(undefined);
    cities.ask(chosen);
  }

  return (
    <>
      <SectionHeading title={title} />
      <FloatingDropdown
        {...country}
        {...list}
        label="Country"
        placeholder="Select Country"
        icon={names.airport}
        hasSearch
        onChangeText={chooseCountry}
      />
      <FloatingDropdown
        {...city}
        label="City"
        placeholder="Select City"
        icon={names.airport}
        options={cities.reply}
        isLoading={cities.isBusy}
        reload={current && !cities.isBusy ? () => cities.ask(current) : undefined}
        failure={listFailure(cities.error)}
        hasSearch
        onChangeText={(chosen) => {
          city.onChangeText(chosen);
          if (chosen !== city.value) airport.onChangeText(undefined);
        }}
      />
      <FloatingDropdown
        {...airport}
        label="Airport"
        placeholder="Select Airport"
        icon={names.airport}
        options={city.value?.airports}
      />
    </>
  );
}
