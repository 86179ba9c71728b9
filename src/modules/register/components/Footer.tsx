import { StyleSheet, Text, View } from 'react-native';

import { centred, inRow } from '../../../components/boxes';
import { Button } from '../../../components/Button';
import { Colors } from '../../../components/Colors';
import { Regular } from '../../../components/letters';
import { Picture } from '../../../components/Picture';
import type { StepButtonsProps } from '../../../components/StepButtons';
import { signInStep } from '../../../flows/registration/signInStep';
import { NavigationService } from '../../../navigation/NavigationService';
import { Pressable } from '../../../platform/Pressable';

interface FooterProps extends Pick<StepButtonsProps, 'label' | 'isBusy' | 'onNext'> {
  onBack: () => void;
}

export function Footer({ label, isBusy, onNext, onBack }: FooterProps) {
  return (
    <View style={styles.foot}>
      <View style={styles.row}>
        <Pressable role="button" aria-label="Go back" style={styles.back} onPress={onBack}>
          <Picture name="back_arrow" style={styles.arrow} />
        </Pressable>
        <Button label={label} isLoad={isBusy} color={Colors.white} style={styles.button} onPress={onNext} />
      </View>
      <Pressable
        role="link"
        aria-label="Sign In"
        style={styles.signIn}
        onPress={() => NavigationService.navigate(...signInStep)}
      >
        <Text style={styles.question}>
          Already have an account? <Text style={styles.link}>Sign In</Text>
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { marginVertical: 24 },
  row: { ...inRow, justifyContent: 'space-between' },
  back: { width: 56, height: 56, ...centred, borderRadius: 12 },
  arrow: { width: 40, height: 40 },
  button: { width: '40%' },
  signIn: { minHeight: 44, marginTop: 8, justifyContent: 'center' },
  question: { ...Regular.text, lineHeight: 21, textAlign: 'center', color: Colors.text11 },
  link: { fontFamily: 'Poppins-Bold', color: Colors.colorPrimary },
});
