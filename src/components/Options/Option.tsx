import { useDeferredValue, useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  FlatList,
  Platform,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Layer } from '../../platform/Layer';
import { BackButton } from '../BackButton';
import { Colors } from '../Colors';
import { SearchField } from '../inputs/SearchField';
import { choiceName, type Choice } from './choices';
import { OptionRow, ROW_HEIGHT } from './OptionRow';
import { isReleasedUp } from './release';

export interface OptionProps<T extends Choice> {
  visible: boolean;
  /** what is chosen: the title reads "Select " and this */
  label?: string;
  /** the name of the current choice */
  value?: string;
  options?: readonly T[];
  /** The options are still being fetched. */
  isLoading?: boolean;
  /** Shows countries with their flags and dialling codes. */
  hasFlag?: boolean;
  /** Offers a search, for long lists. */
  hasSearch?: boolean;
  onSelected: (option: T) => void;
  onClose: () => void;
}

/** A sheet from which one choice is picked. It opens low, and is dragged up for the whole list. */
export function Option<T extends Choice>({ visible, ...sheet }: OptionProps<T>) {
  if (!visible) return null;
  return (
    <Layer label={`Select ${sheet.label ?? ''}`} onBack={sheet.onClose} animationType="none">
      <GestureHandlerRootView style={styles.screen}>
        <Sheet {...sheet} />
      </GestureHandlerRootView>
    </Layer>
  );
}

function Sheet<T extends Choice>({
  label = '',
  value,
  options = [],
  isLoading,
  hasFlag,
  hasSearch,
  onSelected,
  onClose,
}: Omit<OptionProps<T>, 'visible'>) {
  const [search, setSearch] = useState('');
  const { height } = useWindowDimensions();
  const low = height - 325;
  const { isRaised, raise, drag, shift } = useDrag(low);
  // A long list takes a moment: the sheet shows before it.
  const isOpened = useDeferredValue(true, false);
  const isReady = isOpened && !isLoading;

  const list = useRef<FlatList<T>>(null);
  const chosen = value ? options.findIndex((option) => choiceName(option) === value) : -1;
  useEffect(() => {
    if (isReady && chosen >= 0) list.current?.scrollToIndex({ index: chosen });
  }, [isReady, chosen]);

  const found = options.filter((option) => choiceName(option).toLowerCase().includes(search.toLowerCase()));

  const rows = (
    <FlatList
      ref={list}
      role="radiogroup"
      data={found}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
      renderItem={({ item }) => (
        <OptionRow
          option={item}
          isChosen={choiceName(item) === value}
          hasFlag={hasFlag}
          onPress={() => {
            onSelected(item);
            onClose();
          }}
        />
      )}
      ListEmptyComponent={<Text style={styles.none}>No record found</Text>}
      scrollEnabled={isRaised || isBrowser}
      // While the sheet is low, its end lies under the screen's edge.
      contentContainerStyle={{ paddingBottom: isRaised ? 24 : low }}
      keyboardShouldPersistTaps="handled"
    />
  );

  return (
    <Animated.View style={[styles.body, { height: height - 100 }, shift]}>
      <GestureDetector gesture={drag()}>
        <View>
          <Pressable
            role="button"
            aria-label="Show the whole list"
            hitSlop={20}
            style={styles.handle}
            onPress={raise}
          />
          <View style={styles.header}>
            <BackButton size={31} style={styles.back} onPress={onClose} />
            <Text role="heading" numberOfLines={1} style={styles.title}>{`Select ${label}`}</Text>
          </View>
          {hasSearch && (
            <SearchField query={search} onChangeQuery={setSearch} onFocus={raise} style={styles.search} />
          )}
        </View>
      </GestureDetector>
      {!isReady && <ActivityIndicator size="large" color={Colors.black} />}
      {isReady &&
        (isBrowser ? rows : <GestureDetector gesture={drag().enabled(!isRaised)}>{rows}</GestureDetector>)}
    </Animated.View>
  );
}

// On a phone, a drag on the list raises the sheet before it scrolls. A wheel scrolls at once.
const isBrowser = Platform.OS === 'web';

/** Lets the sheet follow a finger between its two resting places, `low` and the top. */
function useDrag(low: number) {
  const [isRaised, setIsRaised] = useState(false);
  const offset = useSharedValue(low);
  const start = useSharedValue(low);

  const drag = () =>
    Gesture.Pan()
      .activeOffsetY([-5, 5])
      .onStart(() => {
        start.set(offset.get());
      })
      .onUpdate(({ translationY }) => {
        offset.set(clamp(start.get() + translationY, 0, low));
      })
      .onEnd(({ translationY, velocityY }) => {
        const isUp = isReleasedUp({
          wasUp: start.get() === 0,
          travel: translationY,
          velocity: velocityY,
          low,
        });
        offset.set(withTiming(isUp ? 0 : low));
        scheduleOnRN(setIsRaised, isUp);
      });

  return {
    isRaised,
    drag,
    raise() {
      offset.set(withTiming(0));
      setIsRaised(true);
    },
    shift: useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] })),
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.1)' },
  body: {
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  handle: {
    width: 35,
    height: 5,
    marginTop: 10,
    alignSelf: 'center',
    borderRadius: 5,
    backgroundColor: Colors.bg13,
  },
  header: { height: 60, justifyContent: 'center' },
  back: { position: 'absolute', left: 6, zIndex: 1 },
  title: {
    marginHorizontal: 68,
    fontFamily: 'Poppins-Medium',
    fontSize: 16,
    textAlign: 'center',
    color: Colors.yellow1,
  },
  search: { marginHorizontal: 23, marginBottom: 8 },
  none: { marginTop: 24, fontFamily: 'Poppins', fontSize: 14, textAlign: 'center', color: Colors.text9 },
});
