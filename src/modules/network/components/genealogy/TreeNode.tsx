import { Image, StyleSheet, Text, View } from 'react-native';

import { shown } from '../../../../api/answers';
import { fullName } from '../../../../api/fullName';
import { Colors } from '../../../../components/Colors';
import { ImgResource } from '../../../../components/ImgResource';
import { Pressable } from '../../../../platform/Pressable';
import { VACANT, type GenealogyNode } from '../../genealogy';

interface TreeNodeProps {
  node: GenealogyNode;
  /** how many are drawn, this one included */
  generations: number;
  isTop?: boolean;
  onPress: (node: GenealogyNode) => void;
}

/** One member or free place, tied to the one above, with those below. */
export function TreeNode({ node, generations, isTop, onPress }: TreeNodeProps) {
  const isVacant = node.reg_code === VACANT;
  const isLeft = node.pos === 'L';
  const place = `${isLeft ? 'left' : 'right'} of ${shown(node.upline_reg_code)}`;
  const name = fullName(node.fname, node.mname, node.lname);
  const below = generations > 1 ? node.children : undefined;
  return (
    <View style={styles.column}>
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
        style={({ pressed }) => [
          styles.box,
          isVacant && styles.vacantBox,
          isTop && styles.topBox,
          pressed && styles.pressed,
        ]}
        onPress={() => onPress(node)}
      >
        <Image
          source={ImgResource.get(isVacant ? 'genealogy_add' : 'genealogy_profile')}
          style={styles.picture}
          resizeMode="contain"
        />
        {name !== '' && (
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        )}
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.code, isVacant && styles.vacant]}>
          {node.reg_code}
        </Text>
      </Pressable>
      {below && (
        <>
          <View style={styles.line} />
          <View style={styles.below}>
            {below.map((child, index) => (
              <TreeNode key={index} node={child} generations={generations - 1} onPress={onPress} />
            ))}
          </View>
        </>
      )}
    </View>
  );
}

const stroke = 2;

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  bar: { alignSelf: 'stretch', flexDirection: 'row' },
  half: { flex: 1, height: stroke },
  drawn: { backgroundColor: Colors.border3 },
  line: { width: stroke, height: 16, backgroundColor: Colors.border3 },
  below: { flexDirection: 'row' },
  box: {
    width: 124,
    height: 94,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 8,
    padding: 8,
    borderWidth: 1,
    borderColor: Colors.border2,
    borderRadius: 14,
    backgroundColor: Colors.white,
  },
  vacantBox: { width: 84, borderStyle: 'dashed', borderColor: Colors.border3 },
  topBox: { borderColor: Colors.colorPrimary },
  pressed: { backgroundColor: Colors.colorPrimary2 },
  picture: { width: 25, height: 25, marginBottom: 4 },
  name: { fontFamily: 'Poppins', fontSize: 10, lineHeight: 14, textAlign: 'center', color: Colors.text12 },
  code: { fontFamily: 'Poppins-Bold', fontSize: 12, lineHeight: 18, color: Colors.colorPrimary },
  vacant: { color: Colors.text13 },
});
