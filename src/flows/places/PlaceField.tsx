import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../components/Colors';
import { AnimatedInputAccSetting } from '../../components/inputs/AnimatedInputAccSetting';
import type { TextFieldProps } from '../../components/inputs/FloatingInput';
import { useTypingPause } from '../../components/inputs/useTypingPause';
import type { Position } from '../../platform/position';
import { Pressable } from '../../platform/Pressable';
import { useRequest } from '../../store/useRequest';
import { locatePlace, suggestPlaces, type Place } from './places';

interface PlaceFieldProps extends TextFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  /** the key by which this use of the search is known */
  searchKey: string;
  /** Told of a place as soon as the search has said where it lies, if it knows. */
  onChoose?: (place: Place, position?: Position) => void;
}

/** Finds a place while its name is typed. */
export function PlaceField({ searchKey, onChoose, ...field }: PlaceFieldProps) {
  const { value: query, onChangeText, error } = field;
  const [chosen, setChosen] = useState('');
  // Said under the field: an alert for every letter would be too much.
  const onFailure = () => {};
  const search = useRequest(suggestPlaces, { onFailure });
  const locating = useRequest(locatePlace, {
    onReply: ({ place, position }) => onChoose?.(place, position),
  });

  const isSearch = query.trim() !== '' && query !== chosen;
  useTypingPause(isSearch ? query : '', () => search.ask(query, searchKey));

  const trouble = search.reply?.length === 0 ? 'No place found' : search.error?.message;

  function choose(place: Place) {
    onChangeText(place.description);
    setChosen(place.description);
    if (onChoose) locating.ask(place, searchKey);
  }

  return (
    <View>
      <AnimatedInputAccSetting {...field} error={error ?? (isSearch ? trouble : undefined)} />
      {/* What could not be located is offered again. */}
      {(isSearch || locating.error) && (
        <View style={styles.places}>
          {search.reply?.map((place) => (
            <Pressable
              key={place.place_id}
              role="button"
              style={({ pressed }) => [styles.place, pressed && styles.pressed]}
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
  pressed: { backgroundColor: Colors.colorPrimary2 },
  name: { fontFamily: 'Poppins', fontSize: 13, color: Colors.text12 },
});
