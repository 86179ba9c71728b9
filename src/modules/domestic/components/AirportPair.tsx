import { StyleSheet, View } from 'react-native';

import { FormFields } from '../../../components/inputs/FormFields';
import { Picture } from '../../../components/Picture';
import { domesticAirports } from '../../../flows/flights/search/lists';
import type { SearchForm } from '../../../flows/flights/search/searchForm';
import { useChoices } from '../../../flows/useChoices';
import { Pressable } from '../../../platform/Pressable';

/** Asks for the two airports, which change places by one tap. */
export function AirportPair({ form: { values, field, set } }: { form: SearchForm }) {
  const airports = useChoices(domesticAirports, (rows) => rows);
  const airport = (label: string) =>
    ({ kind: 'list', label, placeholder: `Select ${label}`, hasSearch: true, ...airports }) as const;
  return (
    <View>
      <FormFields fields={{ origin: { ...airport('Origin'), icon: 'origin' } }} field={field} />
      <Pressable
        role="button"
        aria-label="Switch"
        style={styles.switch}
        onPress={() => set({ origin: values.destination, destination: values.origin })}
      >
        <Picture name="switch" style={styles.picture} />
      </Pressable>
      <FormFields
        fields={{ destination: { ...airport('Destination'), icon: 'destination' } }}
        field={field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  switch: { alignSelf: 'center', marginTop: -1, marginBottom: -1, padding: 2, borderRadius: 22 },
  picture: { width: 40, height: 40 },
});
