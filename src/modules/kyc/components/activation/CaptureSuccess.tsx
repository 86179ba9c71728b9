import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import Animated, { interpolate, useAnimatedStyle } from '../../../../components/animation/animated';
import { useAnimatedNumber } from '../../../../components/animation/useAnimatedNumber';
import { centred } from '../../../../components/boxes';
import { FOOT_ROOM } from '../../../../components/CancelButton';
import { Colors } from '../../../../components/Colors';
import { FocusAwareStatusBar } from '../../../../components/FocusAwareStatusBar';
import type { PictureKey } from '../../../../components/ImgResource';
import { Regular } from '../../../../components/letters';
import { Picture } from '../../../../components/Picture';
import { StepHeader } from '../../../../components/StepHeader';
import { useScreenBack } from '../../../../navigation/useScreenBack';
import { ProceedButton } from './ProceedButton';
import { StepTitle } from './StepTitle';

interface CaptureSuccessProps {
  title: string;
  titleSize: number;
  badge: PictureKey;
  onBack: () => void;
  onProceed: () => void;
}

/** Says that a picture has been stored. */
export function CaptureSuccess({ title, titleSize, badge, onBack, onProceed }: CaptureSuccessProps) {
  const progress = useAnimatedNumber(1);
  const rise = useAnimatedStyle(() => ({ transform: [{ translateY: 200 * (1 - progress.get()) }] }));
  const grow = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.get(), [0, 1], [0.2, 1], 'clamp') }],
  }));
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.5, 1], [0, 0.2, 1], 'clamp'),
  }));
  // The camera beneath has done its work.
  useScreenBack(onBack);

  return (
    <SafeAreaView style={styles.page}>
      <FocusAwareStatusBar barStyle="dark-content" backgroundColor={Colors.white} />
      <StepHeader onBack={onBack} />
      <View style={styles.content}>
        <Animated.View style={rise}>
          <StepTitle size={titleSize} style={styles.title}>
            {title}
          </StepTitle>
        </Animated.View>
        <Animated.View style={[styles.ring, grow]}>
          <View style={styles.disc}>
            <Picture name={badge} style={styles.badge} />
          </View>
        </Animated.View>
        <Animated.View style={[styles.foot, fade]}>
          <Text style={styles.note}>Click the button below to proceed.</Text>
          <ProceedButton label="Okay, Proceed" onPress={onProceed} />
        </Animated.View>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flex: 1, justifyContent: 'space-between', padding: 20, paddingTop: 4, paddingBottom: FOOT_ROOM },
  title: { textAlign: 'center' },
  ring: {
    width: 190,
    height: 190,
    borderRadius: 95,
    alignSelf: 'center',
    ...centred,
    backgroundColor: Colors.bg12,
  },
  disc: { width: 140, height: 140, borderRadius: 70, ...centred, backgroundColor: Colors.bg11 },
  badge: { width: 80, height: 80 },
  foot: { gap: 20 },
  note: { ...Regular.text, textAlign: 'center', color: Colors.text9 },
});
