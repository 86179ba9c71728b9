import { StyleSheet, Text, View } from 'react-native';

import { centred } from '../components/boxes';
import { Button } from '../components/Button';
import { Colors } from '../components/Colors';
import { Bold, Regular } from '../components/letters';

interface CrashPageProps {
  onRestart: () => void;
  /** offered once a restart has not helped */
  onForget?: () => void;
}

export function CrashPage({ onRestart, onForget }: CrashPageProps) {
  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.heading}>
        Something went wrong
      </Text>
      <Text style={styles.text}>
        {onForget
          ? 'If it keeps happening, begin without what the app has saved. You will have to sign in.'
          : 'We are sorry. Please start the app again.'}
      </Text>
      <Button label="Start again" style={styles.button} onPress={onRestart} />
      {onForget && (
        <Button
          label="Begin without saved data"
          style={[styles.button, styles.quiet]}
          labelStyle={styles.quietLabel}
          onPress={onForget}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, ...centred, padding: 24, backgroundColor: Colors.white },
  heading: { ...Bold.page, color: Colors.text12 },
  text: { marginVertical: 12, ...Regular.text, textAlign: 'center', color: Colors.text11 },
  button: { marginTop: 12, alignSelf: 'stretch' },
  quiet: { backgroundColor: Colors.transparent },
  quietLabel: { color: Colors.text12 },
});
