import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Image, StyleSheet, View } from 'react-native';

import Animated, { useAnimatedStyle } from '../../../components/animation/animated';
import { useAnimatedNumber } from '../../../components/animation/useAnimatedNumber';
import { BackButton } from '../../../components/BackButton';
import { centred } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { Heading } from '../../../components/Heading';
import { heldText } from '../../../components/heldText';
import { ImgResource } from '../../../components/ImgResource';
import { useBarHeight } from '../../../navigation/useBarHeight';
import { Pressable } from '../../../platform/Pressable';

export type Arrangement = 'bar' | 'greeting' | 'hidden';

interface HeaderProps {
  arrangement: Arrangement;
  title?: string;
  onBack: () => void;
  /** Without it, there is no "+". */
  onAdd?: () => void;
}

/** The bar above the steps, as high as any other header. It makes way for pictures. */
export function Header({ arrangement, title, onBack, onAdd }: HeaderProps) {
  const barHeight = useBarHeight();
  const wanted = arrangement === 'hidden' ? 0 : barHeight;
  const height = useAnimatedNumber(wanted, 400, wanted);
  const bar = useAnimatedStyle(() => ({ height: height.get() }));
  const size = { height: barHeight };
  return (
    <View>
      {arrangement === 'greeting' && (
        <Image source={ImgResource.get('titlebg')} style={styles.background} resizeMode="cover" />
      )}
      <Animated.View style={[styles.bar, bar]}>
        {arrangement !== 'hidden' && (
          <>
            <BackButton color={Colors.white} style={size} onPress={onBack} />
            <View style={[styles.title, size]}>
              <Heading numberOfLines={2} style={styles.titleText}>
                {title}
              </Heading>
            </View>
            {onAdd && (
              <Pressable role="button" aria-label="Add" style={[styles.add, size]} onPress={onAdd}>
                <MaterialIcons name="add" size={28} color={Colors.white} />
              </Pressable>
            )}
          </>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Its houses stand behind the panel's round corners.
  background: { position: 'absolute', right: 0, bottom: -30, width: '100%', minWidth: 390, height: 200 },
  bar: { overflow: 'hidden' },
  title: { position: 'absolute', top: 0, right: 54, left: 54, justifyContent: 'center' },
  titleText: { fontFamily: 'Poppins-Medium', ...heldText(18, 24), textAlign: 'center', color: Colors.white },
  add: { position: 'absolute', top: 0, right: 10, width: 44, ...centred },
});
