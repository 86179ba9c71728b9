import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Image, StyleSheet, useWindowDimensions } from 'react-native';

import Animated, { useAnimatedStyle } from '../../../components/animation/animated';
import { useAnimatedNumber } from '../../../components/animation/useAnimatedNumber';
import { BackButton } from '../../../components/BackButton';
import { Colors } from '../../../components/Colors';
import { ImgResource } from '../../../components/ImgResource';
import { Pressable } from '../../../platform/Pressable';

/** The bar's height, and the place and size of its title. */
const arrangements = {
  home: { height: 50, top: 10, fontSize: 18 },
  greeting: { height: 100, left: 20, top: 50, fontSize: 20 },
  step: { height: 50, left: 60, top: 10, fontSize: 18 },
  hidden: { height: 0, left: -100, top: 500, fontSize: 18 },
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
  const isHome = arrangement === 'home';
  const centre = (width - HOME_TITLE) / 2;
  const wanted = { left: centre, ...arrangements[arrangement] };
  const height = useSlide(wanted.height);
  const left = useSlide(wanted.left);
  const top = useSlide(wanted.top);
  const fontSize = useSlide(wanted.fontSize);
  const bar = useAnimatedStyle(() => ({ height: height.get() }));
  const place = useAnimatedStyle(() => ({ left: left.get(), top: top.get(), fontSize: fontSize.get() }));
  return (
    <>
      {arrangement === 'greeting' && (
        <Image source={ImgResource.get('titlebg')} style={styles.background} resizeMode="cover" />
      )}
      <Animated.View style={[styles.bar, bar]}>
        <BackButton color={Colors.white} onPress={onBack} />
        <Animated.Text
          role="heading"
          numberOfLines={1}
          style={[
            styles.title,
            isHome ? styles.homeTitle : { width: width - wanted.left - (onAdd ? 60 : 16) },
            place,
          ]}
        >
          {title}
        </Animated.Text>
        {onAdd && (
          <Pressable
            role="button"
            aria-label="Add"
            style={({ pressed }) => [styles.add, pressed && styles.pressed]}
            onPress={onAdd}
          >
            <MaterialIcons name="add" size={28} color={Colors.white} />
          </Pressable>
        )}
      </Animated.View>
    </>
  );
}

const HOME_TITLE = 200;

const useSlide = (target: number) => useAnimatedNumber(target, 400, target);

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, width: '100%', height: 200 },
  bar: { overflow: 'hidden' },
  title: { position: 'absolute', fontFamily: 'Poppins-Medium', lineHeight: 28, color: Colors.white },
  homeTitle: { width: HOME_TITLE, textAlign: 'center' },
  add: {
    position: 'absolute',
    top: 0,
    right: 10,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
});
