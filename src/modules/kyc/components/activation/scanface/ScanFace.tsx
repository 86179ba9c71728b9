import { StyleSheet, Text } from 'react-native';

import Animated, { useAnimatedStyle } from '../../../../../components/animation/animated';
import { useAnimatedNumber } from '../../../../../components/animation/useAnimatedNumber';
import { centred } from '../../../../../components/boxes';
import { Colors } from '../../../../../components/Colors';
import { Regular } from '../../../../../components/letters';
import { Picture } from '../../../../../components/Picture';
import { ProceedButton } from '../ProceedButton';
import { StepScreen } from '../StepScreen';
import { navigate } from '../../../routes';

/** Prepares the member for the selfie. */
export default function ScanFace() {
  const progress = useAnimatedNumber(1, 800);
  const fade = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const grow = useAnimatedStyle(() => ({ transform: [{ scale: 0.5 + progress.get() / 2 }] }));
  return (
    <StepScreen
      step={1}
      onBack={() => navigate('ChooseID')}
      title={'Get ready to take a\nselfie with your ID'}
      note={'To verify your identity, we need to\ncollect your bio information.'}
      foot={
        <Animated.View style={fade}>
          <ProceedButton label="NEXT" onPress={() => navigate('CameraScanFace')} />
        </Animated.View>
      }
    >
      <Animated.View style={[styles.picture, grow]}>
        <Picture name="scanme" style={styles.scan} />
      </Animated.View>
      <Animated.View style={fade}>
        <Text style={styles.hint}>{'Make sure that your face and ID\ninformation is clear.'}</Text>
      </Animated.View>
    </StepScreen>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, minHeight: 140, ...centred },
  scan: { width: 80, height: 80 },
  hint: { ...Regular.text, lineHeight: 21, textAlign: 'center', color: Colors.text11 },
});
