import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useWheel } from '../../platform/useWheel';

const nearest = 6;

/** A picture that fills the window; fingers or the mouse wheel zoom it, a drag moves it about. */
export default function ZoomablePicture({ uri, onSwipeDown }: { uri: string; onSwipeDown: () => void }) {
  const { width, height } = useWindowDimensions();
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  /** Moves the picture, but never its edge into the window. */
  function moveTo(toX: number, toY: number) {
    'worklet';
    const roomX = (width * (scale.value - 1)) / 2;
    const roomY = (height * (scale.value - 1)) / 2;
    x.value = clamp(toX, -roomX, roomX);
    y.value = clamp(toY, -roomY, roomY);
  }

  /** What lies under the given point of the window stays there. */
  function zoomBy(factor: number, pointX: number, pointY: number) {
    'worklet';
    const next = clamp(scale.value * factor, 1, nearest);
    const grown = next / scale.value;
    const fromCentreX = pointX - width / 2;
    const fromCentreY = pointY - height / 2;
    scale.value = next;
    moveTo(fromCentreX - (fromCentreX - x.value) * grown, fromCentreY - (fromCentreY - y.value) * grown);
  }

  const pinch = Gesture.Pinch().onChange((event) => zoomBy(event.scaleChange, event.focalX, event.focalY));
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd((event) => zoomBy(scale.value > 1 ? 0 : 2.5, event.x, event.y));
  const drag = Gesture.Pan()
    .onChange((event) => {
      if (scale.value > 1) moveTo(x.value + event.changeX, y.value + event.changeY);
      else y.value = Math.max(0, event.translationY);
    })
    .onEnd((event) => {
      if (scale.value > 1) return;
      if (event.translationY > height / 6) scheduleOnRN(onSwipeDown);
      else y.value = withTiming(0);
    });
  useWheel((turn) => zoomBy(Math.exp(-turn.deltaY / 500), turn.x, turn.y));

  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
  }));
  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, drag, doubleTap)}>
      <Animated.View style={styles.window}>
        <Animated.View style={[styles.window, place]}>
          <Image source={{ uri }} style={styles.window} resizeMode="contain" aria-label="Picture" />
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
