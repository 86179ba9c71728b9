import { Image, StyleSheet, Text, View } from 'react-native';

import { SettledTaps } from '../navigation/SettledTaps';
import { useHeldUnread } from '../navigation/useHeldUnread';
import { Pressable } from '../platform/Pressable';
import { textScale } from '../platform/textScale';
import Animated, { useAnimatedStyle } from './animation/animated';
import { useAnimatedNumber } from './animation/useAnimatedNumber';
import { Button } from './Button';
import { Colors } from './Colors';
import { Heading } from './Heading';
import { heldText } from './heldText';
import { ImgResource, type PictureKey } from './ImgResource';
import { Regular } from './letters';
import { Picture } from './Picture';

interface SuccessPageProps {
  logo: PictureKey;
  title?: string;
  note?: string;
  picture?: PictureKey;
  /** under the picture */
  message?: string;
  /** Leaves out the confetti, for news that nobody celebrates. */
  isSober?: boolean;
  /** what a tap anywhere does */
  action: string;
  onPress: () => void;
  /** the page's own colour */
  color?: string;
}

/** Closes a long road: a card in front of two more, which come together when the page opens. */
export function SuccessPage({
  logo,
  title,
  note,
  picture = 'allset',
  message,
  isSober,
  action,
  onPress,
  color = Colors.colorPrimary2,
}: SuccessPageProps) {
  useHeldUnread();
  const progress = useAnimatedNumber(1);
  const rightPanel = useAnimatedStyle(() => ({
    transform: [{ translateX: -60 * (1 - progress.get()) }, { rotate: '2.3deg' }],
  }));
  const leftPanel = useAnimatedStyle(() => ({
    transform: [{ translateX: 60 * (1 - progress.get()) }, { rotate: '-2.3deg' }],
  }));
  const card = useAnimatedStyle(() => ({ transform: [{ scale: 1.11 - 0.11 * progress.get() }] }));

  return (
    <SettledTaps style={styles.fill}>
      {/* A screen reader finds the texts, and the button under them. */}
      <Pressable accessible={false} tabIndex={-1} dim={1} style={styles.fill} onPress={onPress}>
        <View style={[styles.page, { backgroundColor: color }]}>
          {!isSober && (
            <Image source={ImgResource.get('bgsuccess')} style={styles.confetti} resizeMode="cover" />
          )}
          <View style={styles.top}>
            <Picture name={logo} style={styles.logo} />
          </View>
          <View style={styles.body}>
            <Animated.View style={[styles.panel, styles.right, rightPanel]} />
            <Animated.View style={[styles.panel, styles.left, leftPanel]} />
            <Animated.View style={[styles.card, card]}>
              {title && <Heading style={styles.title}>{title}</Heading>}
              {note && <Text style={styles.note}>{note}</Text>}
              <Picture name={picture} style={styles.picture} />
              {message && <Text style={styles.note}>{message}</Text>}
              <Button label={action} style={styles.button} labelStyle={styles.action} onPress={onPress} />
            </Animated.View>
          </View>
        </View>
      </Pressable>
    </SettledTaps>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  confetti: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  top: { height: textScale > 1.3 ? '12%' : '23%', justifyContent: 'center' },
  logo: { width: 130, height: 80 },
  // On the narrowest phones, too, the title keeps to its lines; enlarged texts have more of the page.
  body: { width: '72%', minWidth: 256, maxWidth: 360, height: textScale > 1.3 ? '80%' : '63%' },
  panel: {
    position: 'absolute',
    top: '8%',
    width: '80%',
    height: '84%',
    borderRadius: 25,
    opacity: 0.7,
    backgroundColor: Colors.white,
  },
  right: { right: -22 },
  left: { left: -22 },
  card: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 32,
    paddingHorizontal: 16,
    borderRadius: 40,
    backgroundColor: Colors.white,
  },
  title: {
    fontFamily: 'Poppins-Bold',
    // Enlarged in full, it would leave its page no room for the button.
    ...heldText(20, 34, 1.3),
    textAlign: 'center',
    color: Colors.text11,
  },
  note: { marginTop: 9, ...Regular.text, lineHeight: 21, textAlign: 'center', color: Colors.text11 },
  picture: { flex: 1, width: '100%', maxHeight: 300, marginVertical: 'auto' },
  button: {
    alignSelf: 'stretch',
    marginTop: 16,
    borderWidth: 1.5,
    borderColor: Colors.colorPrimary,
    backgroundColor: Colors.transparent,
  },
  action: { color: Colors.colorPrimary },
});
