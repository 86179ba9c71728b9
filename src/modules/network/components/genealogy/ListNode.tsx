import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../../../components/boxes';
import { Colors } from '../../../../components/Colors';
import { Medium } from '../../../../components/letters';
import { Picture } from '../../../../components/Picture';
import { Pressable } from '../../../../platform/Pressable';
import { isSecondTap } from '../../../../platform/strayTap';
import { VACANT, type GenealogyNode } from '../../genealogy';

/** One member or free place. Those below a member show while the row is open. */
export function ListNode({ node }: { node: GenealogyNode }) {
  const [isOpen, setIsOpen] = useState(false);
  if (node.reg_code === VACANT) {
    return (
      <View style={[styles.row, styles.vacant]}>
        <Picture name="genealogy_add" style={styles.picture} />
        <Text style={styles.code}>{VACANT}</Text>
      </View>
    );
  }
  return (
    <View>
      <Pressable
        role="button"
        aria-label={node.reg_code}
        aria-expanded={isOpen}
        style={styles.row}
        onPress={() => !isSecondTap() && setIsOpen(!isOpen)}
      >
        <Picture name={isOpen ? 'arrow_down' : 'arrow_right'} style={styles.arrow} />
        <Picture name="genealogy_profile" style={styles.picture} />
        <Text style={[styles.code, styles.member]}>{node.reg_code}</Text>
      </Pressable>
      {isOpen && (
        <View style={styles.below}>
          {node.children?.map((child, index) => (
            <ListNode key={index} node={child} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, ...inRow, gap: 8, paddingRight: 12 },
  // As deep as its siblings, which begin with an arrow.
  vacant: { paddingLeft: 18 },
  arrow: { width: 10, height: 15 },
  picture: { width: 20, height: 20 },
  code: { ...Medium.text, color: Colors.black },
  member: { color: Colors.colorPrimary },
  below: { paddingLeft: 15 },
});
