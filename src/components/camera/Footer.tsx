import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '../../platform/Pressable';
import { centred, inRow } from '../boxes';
import { Button } from '../Button';
import { Colors } from '../Colors';

interface FooterProps {
  /** The camera fires by itself. */
  isSelfie?: boolean;
  /** A photo was taken, and can be looked at. */
  photo?: string;
  isBusy?: boolean;
  onTakePhoto: () => void;
  onRetake?: () => void;
  onSubmit?: () => void;
}

/** Takes a photo, and then sends it or takes another. */
export function Footer({ isSelfie, photo, isBusy, onTakePhoto, onRetake, onSubmit }: FooterProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.foot, { height: 130 + bottom, paddingBottom: bottom }]}>
      {photo ? (
        <>
          <Button label="RETAKE" style={[styles.button, styles.retake]} onPress={onRetake} />
          <Button
            label="SUBMIT"
            isLoad={isBusy}
            style={[styles.button, styles.submit]}
            labelStyle={styles.submitLabel}
            onPress={onSubmit}
          />
        </>
      ) : (
        !isSelfie && (
          <Pressable
            role="button"
            aria-label="Take photo"
            aria-busy={isBusy}
            style={styles.rim}
            onPress={onTakePhoto}
          >
            <View style={styles.disc} />
          </Pressable>
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    ...inRow,
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: '5%',
    backgroundColor: Colors.black,
  },
  button: { flex: 1, height: 44, borderRadius: 22 },
  retake: { borderWidth: 1, borderColor: Colors.white, backgroundColor: Colors.black },
  submit: { backgroundColor: Colors.white },
  submitLabel: { color: Colors.black },
  rim: { width: 70, height: 70, borderWidth: 2, borderRadius: 35, borderColor: Colors.white, ...centred },
  disc: { width: 60, height: 60, borderRadius: 30, backgroundColor: Colors.white },
});
