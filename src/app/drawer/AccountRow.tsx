import { useDrawerStatus } from '@react-navigation/drawer';
import { StyleSheet, Text, View } from 'react-native';

import { accountTypes } from '../../accountTypes';
import { shown } from '../../api/answers';
import { fullName } from '../../api/fullName';
import Animated, { useAnimatedStyle } from '../../components/animation/animated';
import { useDrawerProgress } from '../../components/animation/drawerProgress';
import { Avatar } from '../../components/Avatar';
import { inRow } from '../../components/boxes';
import { Colors } from '../../components/Colors';
import { Heading } from '../../components/Heading';
import { Bold, Regular } from '../../components/letters';
import { textScale } from '../../platform/textScale';
import { useStore } from '../../store/useStore';

/** Who is signed in. */
export function AccountRow() {
  const { FIRSTNAME, LASTNAME, REGCODE, USERLEVEL } = useStore(({ login }) => login.session);
  const progress = useDrawerProgress();
  const isOpen = useDrawerStatus() === 'open';
  const picture = useAnimatedStyle(() => ({ transform: [{ scale: progress.get() }] }));
  const text = useAnimatedStyle(() => ({ transform: [{ scaleY: progress.get() }] }));

  return (
    <View style={styles.row}>
      <Animated.View style={picture}>
        <Avatar />
      </Animated.View>
      <Animated.View style={[styles.text, text]}>
        {/* Heads the menu, but only while that is open. */}
        <Heading name={isOpen ? 'Menu' : ''} style={styles.name} numberOfLines={2}>
          {fullName(FIRSTNAME, LASTNAME)}
        </Heading>
        <Text style={styles.detail}>{`REGCODE: ${shown(REGCODE)}`}</Text>
        <Text style={styles.detail}>{`TYPE: ${accountTypes[shown(USERLEVEL)] ?? ''}`}</Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...inRow,
    flexWrap: 'wrap',
    columnGap: 16,
    marginTop: 20,
    paddingHorizontal: 24,
  },
  // Where less is left beside the picture, it stands below.
  text: { flex: 1, minWidth: 120 * textScale },
  name: { ...Bold.page, color: Colors.text12 },
  detail: { marginTop: 2, ...Regular.note, color: Colors.text9 },
});
