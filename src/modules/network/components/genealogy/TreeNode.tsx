import { StyleSheet, Text, View } from 'react-native';

import { shown } from '../../../../api/answers';
import { fullName } from '../../../../api/fullName';
import { centred } from '../../../../components/boxes';
import { Colors } from '../../../../components/Colors';
import { Medium } from '../../../../components/letters';
import { Picture } from '../../../../components/Picture';
import { Pressable } from '../../../../platform/Pressable';
import { textScaleOf } from '../../../../platform/textScale';
import { VACANT, type GenealogyNode } from '../../genealogy';

interface TreeNodeProps {
  node: GenealogyNode;
  /** how many are drawn, this one included */
  generations: number;
  /** of the column in which it stands with all below it */
  width: number;
  isTop?: boolean;
  onPress: (node: GenealogyNode) => void;
}

/** One member or free place, tied to the one above, with those below. */
export function TreeNode({ node, generations, width, isTop, onPress }: TreeNodeProps) {
  const isVacant = node.reg_code === VACANT;
  const isLeft = node.pos === 'L';
  const place = `${isLeft ? 'left' : 'right'} of ${shown(node.upline_reg_code)}`;
  const name = fullName(node.fname, node.mname, node.lname);
  const isLast = generations === 1;
  const below = isLast ? undefined : node.children;
  return (
    <View style={[styles.column, { width }]}>
      {!isTop && (
        <>
          {/* Half a bar over each of two siblings joins them. */}
          <View style={styles.bar}>
            <View style={[styles.half, !isLeft && styles.drawn]} />
            <View style={[styles.half, isLeft && styles.drawn]} />
          </View>
          <View style={styles.line} />
        </>
      )}
      <Pressable
        role="button"
        aria-label={isVacant ? `${VACANT}, ${place}` : `${name}, ${node.reg_code}`}
        tint={Colors.colorPrimary2}
        style={[
          styles.box,
          { width: Math.min(width - 2, (isVacant ? 84 : 132) * scale) },
          isLast && styles.lastBox,
          isVacant && styles.vacantBox,
          isTop && styles.topBox,
        ]}
        onPress={() => onPress(node)}
      >
        <Picture name={isVacant ? 'genealogy_add' : 'genealogy_profile'} style={styles.picture} />
        {/* In the narrow boxes a name would be too small to read. */}
        {name !== '' && !isLast && (
          <Text numberOfLines={3} style={styles.name}>
            {name}
          </Text>
        )}
        <Text
          numberOfLines={isLast ? 3 : 1}
          adjustsFontSizeToFit
          style={[
            styles.code,
            isLast && styles.lastCode,
            isVacant && styles.vacant,
            isLast && isVacant && styles.lastVacant,
          ]}
        >
          {isLast ? inLines(shown(node.reg_code)) : shown(node.reg_code)}
        </Text>
      </Pressable>
      {below && (
        <>
          <View style={styles.line} />
          <View style={styles.below}>
            {below.map((child, index) => (
              <TreeNode
                key={index}
                node={child}
                generations={generations - 1}
                width={width / 2}
                onPress={onPress}
              />
            ))}
          </View>
        </>
      )}
    </View>
  );
}

const stroke = 2;
const scale = textScaleOf(10);

/** A code's letters, and its number by thousands, may stand below one another. */
const inLines = (code: string) => code.replace(/^(\D+)(\d)/, '$1\u200b$2').replace(/(\d{3})$/, '\u200b$1');

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  bar: { alignSelf: 'stretch', flexDirection: 'row' },
  half: { flex: 1, height: stroke },
  drawn: { backgroundColor: Colors.border3 },
  line: { width: stroke, height: 16, backgroundColor: Colors.border3 },
  below: { flexDirection: 'row' },
  box: {
    height: 94 * scale,
    ...centred,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: Colors.border2,
    borderRadius: 14,
    backgroundColor: Colors.white,
  },
  lastBox: { paddingHorizontal: 0, borderRadius: 10 },
  vacantBox: { borderStyle: 'dashed', borderColor: Colors.border3 },
  topBox: { borderColor: Colors.colorPrimary },
  picture: { width: 25, height: 25, marginBottom: 4 },
  name: { fontFamily: 'Poppins', fontSize: 10, lineHeight: 14, textAlign: 'center', color: Colors.text12 },
  code: { fontFamily: 'Poppins-Bold', fontSize: 11, lineHeight: 16, color: Colors.colorPrimary },
  lastCode: { ...Medium.note, lineHeight: 15, textAlign: 'center' },
  vacant: { color: Colors.text13 },
  lastVacant: { fontSize: 10 },
});
