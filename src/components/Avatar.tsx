import { StyleSheet, View } from 'react-native';

import { centred } from './boxes';
import { Colors } from './Colors';
import { Picture } from './Picture';

/** Stands for the signed-in member. */
export function Avatar() {
  return (
    <View style={styles.ring}>
      <View style={styles.disc}>
        <Picture name="icuser" style={styles.user} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 90,
    height: 90,
    borderRadius: 45,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.white,
    ...centred,
  },
  disc: { width: 70, height: 70, borderRadius: 35, ...centred, backgroundColor: Colors.translucent },
  user: { width: 60, height: 60 },
});
