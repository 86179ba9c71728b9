import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Image, StyleSheet, useWindowDimensions } from 'react-native';

import Animated, { useAnimatedStyle } from '../../../components/animation/animated';
import { useAnimatedNumber } from '../../../components/animation/useAnimatedNumber';
import { BackButton } from '../../../components/BackButton';
import { Colors } from '../../../components/Colors';
import { ImgResource } from '../../../components/ImgResource';
import { useBarHeight } from '../../../navigation/useBarHeight';
import { Pressable } from '../../../platform/Pressable';

/** Where its title stands. */
const arrangements = {
  bar: { left: 54, fontSize: 18 },
  greeting: { left: 20, fontSize: 20 },
  hidden: { left: 54, fontSize: 18 },
};

export type Arrangement = keyof typeof arrangements;

interface HeaderProps {
  arrangement: Arrangement;
  title?: string;
  onBack: () => void;
  /** Without it, there is no "+". */
  onAdd?: () => void;
}

/** The bar above the steps, which moves from one arrangement to the next. */
export function Header({ arrangement, title, onBack, onAdd }: HeaderProps) {
  const { width } = useWindowDimensions();
  const barHeight = useBarHeight();
  const wanted = arrangements[arrangement];
  const isBar = arrangement === 'bar';
  const height = useSlide({ bar: barHeight, greeting: 100, hidden: 0 }[arrangement]);
  const top = useSlide(isBar ? (barHeight - LINE) / 2 : 50);
  const left = useSlide(wanted.left);
  const fontSize = useSlide(wanted.fontSize);
  const bar = useAnimatedStyle(() => ({ height: height.get() }));
  const place = useAnimatedStyle(() => ({ left: left.get(), top: top.get(), fontSize: fontSize.get() }));
  return (
    <>
      {arrangement === 'greeting' && (
        <Image source={ImgResource.get('titlebg')} style={styles.background} resizeMode="cover" />
      )}
      <Animated.View style={[styles.bar, bar]}>
        <BackButton color={Colors.white} style={isBar && { height: barHeight }} onPress={onBack} />
        <Animated.Text
          role="heading"
          numberOfLines={1}
          style={[styles.title, { width: width - 2 * wanted.left }, isBar && styles.centred, place]}
        >
          {title}
        </Animated.Text>
        {onAdd && (
          <Pressable
            role="button"
            aria-label="Add"
            style={({ pressed }) => [styles.add, { height: barHeight }, pressed && styles.pressed]}
            onPress={onAdd}
          >
            <MaterialIcons name="add" size={28} color={Colors.white} />
          </Pressable>
        )}
      </Animated.View>
    </>
  );
}

const LINE = 28;

const useSlide = (target: number) => useAnimatedNumber(target, 400, target);

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, width: '100%', height: 200 },
  bar: { overflow: 'hidden' },
  title: { position: 'absolute', fontFamily: 'Poppins-Medium', lineHeight: LINE, color: Colors.white },
  centred: { textAlign: 'center' },
  add: {
    position: 'absolute',
    top: 0,
    right: 10,
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
});
