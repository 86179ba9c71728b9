import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../components/Colors';
import { AnimatedInputAccSetting } from '../../components/inputs/AnimatedInputAccSetting';
import type { TextFieldProps } from '../../components/inputs/FloatingInput';
import { useTypingPause } from '../../components/inputs/useTypingPause';
import { Regular } from '../../components/letters';
import { useArrival } from '../../forms/sight';
import { Pressable } from '../../platform/Pressable';
import { useRequest } from '../../store/useRequest';
import { suggestPlaces, type Place } from './places';

interface PlaceFieldProps extends TextFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  /** the key by which this use of the search is known */
  searchKey: string;
  /** what it means that nobody knows the typed text */
  unknown?: string;
  onChoose?: (place: Place) => void;
  /** Its place was shown otherwise: that the search doesn't know it is no trouble. */
  isPlaced?: boolean;
  /** Nobody knows where the chosen place lies: it can be chosen again. */
  isUnplaced?: boolean;
}

/** Finds a place while its name is typed. */
export function PlaceField({
  searchKey,
  unknown = 'No place found',
  onChoose,
  isPlaced,
  isUnplaced,
  ...field
}: PlaceFieldProps) {
  const { value: query, onChangeText, error } = field;
  const [chosen, setChosen] = useState('');
  // Said under the field: an alert for every letter would be too much.
  const onFailure = () => {};
  const search = useRequest(suggestPlaces, { onFailure });

  const isSearch = query.trim() !== '' && query !== chosen;
  useTypingPause(isSearch ? query : '', () => search.ask(query, searchKey));

  const places = (isSearch || isUnplaced) && search.reply ? search.reply : [];
  const isOpen = places.length > 0;
  const box = useArrival(isOpen);

  const trouble = search.reply?.length === 0 ? unknown : search.error?.message;

  function choose(place: Place) {
    onChangeText(place.description);
    setChosen(place.description);
    onChoose?.(place);
  }

  return (
    <View ref={box}>
      <AnimatedInputAccSetting {...field} error={error ?? (isSearch && !isPlaced ? trouble : undefined)} />
      {isOpen && (
        <View style={styles.places}>
          {places.map((place) => (
            <Pressable
              key={place.place_id}
              role="button"
              tint={Colors.colorPrimary2}
              style={styles.place}
              onPress={() => choose(place)}
            >
              <Text style={styles.name}>{place.description}</Text>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  places: { marginTop: 4, borderRadius: 10, overflow: 'hidden', backgroundColor: Colors.bg9 },
  place: { minHeight: 44, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 14 },
  name: { ...Regular.text, color: Colors.text12 },
});
