import { StyleSheet, View } from 'react-native';

import { shown } from '../../../../api/answers';
import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { InputDropdown } from '../../../../components/inputs/InputDropdown';
import { InputField } from '../../../../components/inputs/InputField';
import { withoutDiallingCode } from '../../../../components/Options/choices';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useChoices } from '../../../../flows/useChoices';
import { useForm } from '../../../../forms/useForm';
import { useKept } from '../../../../forms/useKept';
import { textScale } from '../../../../platform/textScale';
import { useStore } from '../../../../store/useStore';
import { required } from '../../../../validators';
import { useActions } from '../../requests';
import type { Country } from '../../requests/topUp';
import { navigate } from '../../routes';

/** Asks which phone abroad gets a top-up. */
export default function Ding() {
  const { DingFetchCountries } = useActions();
  const { options: countries, ...list } = useChoices(
    DingFetchCountries,
    ({ data }) => data.D?.Items,
    useStore(({ loading }) => loading.DingFetchCountriesResponse),
  );
  const [country, setCountry] = useKept('country', philippines);
  const { values, field, passes } = useForm({ number: '' });

  const number = field('number');

  function choose(name: string) {
    const chosen = countries.find(({ CountryName }) => CountryName === name) ?? country;
    setCountry(chosen);
    // A number may stand there already, with the code of the country that is chosen now.
    const isWhole = values.number.length > longest;
    if (values.number) number.onChangeText(filterFor(chosen)(isWhole ? `+${values.number}` : values.number));
  }

  function onNext() {
    const { CountryIso: flag, Prefix: provider, CountryName: countryName } = country;
    if (!passes({ number: required(values.number) })) return;
    navigate('Provider', { flag, provider, countryName, ...values });
  }

  return (
    <SheetScreen heading="International Loading" foot={<Button label="Next" onPress={onNext} />}>
      <View style={styles.row}>
        <View style={styles.country}>
          <InputDropdown
            label="Mobile Number"
            value={country.Prefix}
            country={shown(country.CountryIso)}
            {...list}
            options={countries.map(({ CountryName }) => CountryName)}
            onChangeText={choose}
          />
        </View>
        <View style={styles.number}>
          <InputField
            {...number}
            label="Enter Number "
            labelStyle={!number.error && styles.label}
            keyboardType="numeric"
            filter={filterFor(country)}
            maxLength={longest}
          />
        </View>
      </View>
    </SheetScreen>
  );
}

const filterFor = ({ CountryIso, Prefix }: Country) =>
  withoutDiallingCode({ cca2: shown(CountryIso), idd: { root: `+${Prefix}` } });

const longest = 10;

const philippines: Country = { CountryName: 'Philippines', Prefix: '63', CountryIso: 'PH' };

const styles = StyleSheet.create({
  // In large letters, each has a line of its own.
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  country: { width: '38%', minWidth: 108 * textScale },
  number: { flexGrow: 1, flexShrink: 1, flexBasis: 150 * textScale },
  // Only keeps the two boxes level.
  label: { color: Colors.transparent },
});
