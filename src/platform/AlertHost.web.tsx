import { useId, useSyncExternalStore } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../components/Colors';
import { answerAlert, onAlertChange, shownAlert, type AlertButton } from './alert';
import { Layer } from './Layer';
import { Pressable } from './Pressable';

/** Browsers have no alert with named buttons: this draws one. */
export function AlertHost() {
  const alert = useSyncExternalStore(onAlertChange, shownAlert, shownAlert);
  const messageId = useId();
  if (!alert) return null;
  const name = alert.title || alert.message.replace(/\n.*/s, '');
  const dismiss = () => {
    if (alert.cancelable) answerAlert();
  };
  return (
    // With a key of its own, no alert takes over the buttons of the last: they may still be under a finger.
    <Layer key={alert.title + alert.message} label={name} onBack={dismiss}>
      <View style={styles.backdrop}>
        <View style={styles.card} role="alertdialog" aria-label={name} aria-describedby={messageId}>
          <Text style={styles.title}>{alert.title}</Text>
          <ScrollView>
            <Text id={messageId} style={styles.message}>
              {alert.message}
            </Text>
          </ScrollView>
          <View style={styles.buttons}>
            {alert.buttons.map((button) => (
              <DialogButton key={button.text} button={button} />
            ))}
          </View>
        </View>
      </View>
    </Layer>
  );
}

function DialogButton({ button }: { button: AlertButton }) {
  return (
    <Pressable role="button" style={styles.button} onPress={() => answerAlert(button)}>
      <Text style={styles.buttonText}>{button.text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  card: {
    width: '100%',
    maxWidth: 320,
    maxHeight: '100%',
    borderRadius: 16,
    padding: 20,
    paddingBottom: 8,
    backgroundColor: Colors.white,
  },
  title: { fontFamily: 'Poppins-Medium', fontSize: 17, color: Colors.text7 },
  message: { marginTop: 8, fontFamily: 'Poppins', fontSize: 14, lineHeight: 21, color: Colors.text9 },
  buttons: { marginTop: 12, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  button: {
    minWidth: 64,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
  buttonText: { fontFamily: 'Poppins-Medium', fontSize: 15, color: Colors.colorPrimary },
});
