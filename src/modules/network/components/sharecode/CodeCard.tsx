import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View } from 'react-native';

import { centred, inRow } from '../../../../components/boxes';
import { Colors } from '../../../../components/Colors';
import { Medium } from '../../../../components/letters';
import { RecordCard } from '../../../../components/RecordCard';
import { Pressable } from '../../../../platform/Pressable';
import { codeLines } from './codeLines';

/** A code with which a retailer can be registered. */
export function CodeCard({ onShare }: { onShare: () => void }) {
  const badge = (
    <View style={styles.badges}>
      <Text style={styles.package}>MERIDO</Text>
      <Pressable role="button" aria-label="Share" style={styles.share} onPress={onShare}>
        <MaterialIcons name="share" size={20} color={Colors.colorPrimary} />
      </Pressable>
    </View>
  );
  return <RecordCard title="F79123" badge={badge} rows={codeLines} />;
}

const styles = StyleSheet.create({
  badges: { ...inRow, gap: 12 },
  package: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.colorPrimary,
    borderRadius: 8,
    ...Medium.note,
    color: Colors.colorPrimary,
  },
  share: { width: 44, height: 44, ...centred, borderRadius: 12, backgroundColor: Colors.colorPrimary2 },
});
