import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import Animated, { useAnimatedStyle } from '../../../../components/animation/animated';
import { useAnimatedNumber } from '../../../../components/animation/useAnimatedNumber';
import { inRow } from '../../../../components/boxes';
import { Colors } from '../../../../components/Colors';
import { heldText } from '../../../../components/heldText';
import type { PictureKey } from '../../../../components/ImgResource';
import { Medium, Regular } from '../../../../components/letters';
import { Picture } from '../../../../components/Picture';
import { shadow } from '../../../../components/shadow';

export interface KYCStepsProps {
  /** The first is 0. Each card comes to lie further right than the last. */
  place: number;
  title: string;
  subtitle: string;
  icon: PictureKey;
  /** how long the card takes to slide in, in milliseconds */
  duration: number;
}

/** Says in a word what one step of the verification asks for. */
export function KYCSteps({ place, title, subtitle, icon, duration }: KYCStepsProps) {
  const { width } = useWindowDimensions();
  const progress = useAnimatedNumber(1, duration);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: width * (1 - progress.get()) }] }));
  return (
    <Animated.View style={[styles.card, { marginLeft: 25 * place }, slide]}>
      <Picture name={icon} style={styles.icon} />
      <View style={styles.text}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      <View style={styles.badge}>
        <Text style={styles.step}>{`Step ${place + 1}`}</Text>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '80%',
    minHeight: 100,
    ...inRow,
    borderRadius: 14,
    backgroundColor: Colors.white,
    ...shadow('0 4px 16px rgba(0, 40, 90, 0.12)'),
  },
  icon: { width: '30%', height: 60 },
  text: { flex: 1, paddingTop: 12 },
  title: { fontFamily: 'Poppins-Medium', ...heldText(17, 24), color: Colors.yellow1 },
  subtitle: { ...Regular.note, lineHeight: 18, color: Colors.text13 },
  badge: {
    position: 'absolute',
    top: 10,
    right: -20,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: Colors.yellow1,
  },
  step: { ...Medium.note, color: Colors.white },
});
