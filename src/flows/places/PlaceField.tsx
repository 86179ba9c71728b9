import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../components/Colors';
import type { PictureKey } from '../../components/ImgResource';
import { AnimatedInputAccSetting } from '../../components/inputs/AnimatedInputAccSetting';
import type { Position } from '../../platform/position';
import { useRequest } from '../../store/useRequest';
import { locatePlace, suggestPlaces, type Place } from './places';

interface PlaceFieldProps {
  label: string;
  icon?: PictureKey;
  /** the key by which this use of the search is known */
  searchKey: string;
  /** Without it, a choice only fills the field. */
  onChoose?: (place: Place, position?: Position) => void;
}

const pause = 300;

/** Finds a place while its name is typed. */
export function PlaceField({ label, icon, searchKey, onChoose }: PlaceFieldProps) {
  const [query, setQuery] = useState('');
  const [chosen, setChosen] = useState('');
  // Said under the field: an alert for every letter would be too much.
  const onFailure = () => {};
  const search = useRequest(suggestPlaces, { onFailure });
  const locating = useRequest(locatePlace, {
    onReply: ({ place, position }) => onChoose?.(place, position),
  });

  const look = useEffectEvent(() => search.ask(query, searchKey));
  const isSearch = query.trim() !== '' && query !== chosen;
  useEffect(() => {
    if (!isSearch) return;
    const timer = setTimeout(() => look(), pause);
    return () => clearTimeout(timer);
  }, [isSearch, query]);

  function choose(place: Place) {
    setQuery(place.description);
    setChosen(place.description);
    if (onChoose) locating.ask(place, searchKey);
  }

  return (
    <View>
      <AnimatedInputAccSetting
        label={label}
        icon={icon}
        value={query}
        onChangeText={setQuery}
        error={isSearch ? search.error?.message : undefined}
      />
      {isSearch && (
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
