import { StyleSheet, Text, View } from 'react-native';

import { NavigationService } from '../../navigation/NavigationService';
import { useBarHeight } from '../../navigation/useBarHeight';
import { BackButton } from '../BackButton';
import { inRow } from '../boxes';
import { Colors } from '../Colors';
import { Heading } from '../Heading';

/** The top of a conversation: whom it is with. */
export function ChatHeader({ title, text }: { title?: string; text?: string }) {
  return (
    <View style={[styles.header, { height: useBarHeight() }]}>
      <BackButton color={Colors.white} onPress={NavigationService.goBack} />
      <View style={styles.lines}>
        <Heading style={styles.title} numberOfLines={1}>
          {title}
        </Heading>
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { ...inRow, gap: 12, paddingRight: 20 },
  lines: { flex: 1 },
  title: { fontFamily: 'Poppins-Bold', fontSize: 15, color: Colors.white },
  text: { fontFamily: 'Poppins', fontSize: 11, color: Colors.white },
});
