import { StyleSheet, Text } from 'react-native';

import Animated, { useAnimatedStyle } from '../../../../components/animation/animated';
import { useAnimatedNumber } from '../../../../components/animation/useAnimatedNumber';
import { inRow } from '../../../../components/boxes';
import { Colors } from '../../../../components/Colors';
import { Regular } from '../../../../components/letters';
import { Picture } from '../../../../components/Picture';
import { shadow } from '../../../../components/shadow';
import { NavigationService } from '../../../../navigation/NavigationService';
import { Pressable } from '../../../../platform/Pressable';
import { textScale } from '../../../../platform/textScale';

/** The room that the search entry takes at the list's top. */
export const SEARCH_HEIGHT = 20 + 45 * textScale;

export function SearchButton({ isDown }: { isDown: boolean }) {
  const offset = useAnimatedNumber(isDown ? -100 : 0, 500);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return (
    <Animated.View style={[styles.place, slide]}>
      <Pressable
        role="button"
        style={styles.bar}
        onPress={() => NavigationService.navigate('HomeNavigator', { screen: 'DemoSearch' })}
      >
        <Text style={styles.text}>Search services</Text>
        <Picture name="search" style={styles.icon} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Its ground hides the services that pass beneath.
  place: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    right: 0,
    left: 0,
    paddingTop: 20,
    paddingHorizontal: 20,
    backgroundColor: Colors.white,
    boxShadow: `0 0 8px 8px ${Colors.white}`,
  },
  bar: {
    height: 45 * textScale,
    ...inRow,
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderRadius: 14,
    backgroundColor: Colors.white,
    ...shadow('0 4px 16px rgba(0, 40, 90, 0.12)'),
  },
  text: { ...Regular.text, color: Colors.text13 },
  icon: { width: 22, height: 22 },
});
